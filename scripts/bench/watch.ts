export interface Watch {
  start(): Promise<Start>;
  tap(selector: string): void;
  tapped: Promise<number>;
  frames(): void;
  stop(): number[];
}

export interface Start {
  firstPaint: number;
  usable: number;
  blocking: number;
  requests: number;
  scripts: number;
}

declare global {
  var watch: Watch;
}

/** Runs in the page before its own scripts. `ready` selects what tells that the app can be used. */
export function watchPage(ready: string): void {
  const tasks: PerformanceEntry[] = [];
  new PerformanceObserver((list) => tasks.push(...list.getEntries())).observe({ type: 'longtask', buffered: true });

  const seen = (selector: string) =>
    [...document.querySelectorAll(selector)].some((element) => {
      const { top, left, width, height } = element.getBoundingClientRect();
      const inSight = width && height && top < innerHeight && left < innerWidth && top + height > 0 && left + width > 0;
      return inSight && element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
    });

  /** The time just after the frame that first showed it. */
  const shown = (selector: string) =>
    new Promise<number>((done, fail) => {
      const end = performance.now() + 30_000;
      const frame = (now: number) => {
        if (seen(selector)) setTimeout(() => done(performance.now()));
        else if (now > end) fail(new Error(`${selector} is nowhere: ${document.body?.innerText.slice(0, 200)}`));
        else requestAnimationFrame(frame);
      };
      requestAnimationFrame(frame);
    });

  const usable = shown(ready);
  let times: number[] | undefined;
  globalThis.watch = {
    async start() {
      const at = await usable;
      await new Promise((done) => setTimeout(done, 1500)); // late entries arrive
      const own = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')].filter(
        ({ name, startTime }) => startTime <= at && !name.includes('/sandbox/'),
      ) as PerformanceResourceTiming[];
      const scripts = own.filter(({ name, responseEnd }) => /\.js$/.test(name) && responseEnd <= at);
      return {
        firstPaint: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? at,
        usable: at,
        blocking: tasks
          .filter(({ startTime }) => startTime < at)
          .reduce((sum, task) => sum + Math.max(0, Math.min(task.duration, at - task.startTime) - 50), 0),
        requests: own.length,
        scripts: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
      };
    },
    tapped: Promise.resolve(0),
    tap(selector) {
      if (seen(selector)) throw new Error(`${selector} can be seen before the tap`);
      this.tapped = new Promise((done, fail) => {
        const measure = ({ timeStamp }: Event) => shown(selector).then((at) => done(at - timeStamp), fail);
        addEventListener('pointerdown', (event) => void measure(event), { once: true, capture: true });
      });
    },
    frames() {
      const all: number[] = (times = []);
      const frame = (now: number) => {
        all.push(now);
        if (times === all) requestAnimationFrame(frame);
      };
      requestAnimationFrame(frame);
    },
    stop() {
      const all = times ?? [];
      times = undefined;
      return all.slice(1).map((time, i) => time - all[i]!);
    },
  };
}
