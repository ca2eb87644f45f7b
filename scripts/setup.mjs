// Used before any package is installed, on the Node.js that the machine has.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const packages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** Installs the packages, unless exactly those of the lock file are there. On most systems they bring a newer Node.js. */
export function installPackages() {
  const there = packages('node_modules/.package-lock.json');
  const missing = Object.entries(packages('package-lock.json')).some(
    ([path, { version, optional, devOptional }]) =>
      path && !optional && !devOptional && there[path]?.version !== version,
  );
  if (missing) run('npm ci --loglevel=error', 'Installing packages');
  if (parseInt(process.versions.node) >= 24 || existsSync('node_modules/.bin/node')) return;
  console.error('For this system the packages bring no Node.js of their own: install Node.js 24 or newer.');
  process.exit(1);
}

/** An installed browser: the setting CHROMIUM, else one on PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const places = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => places.map((place) => join(place, name))).find((file) => existsSync(file));
}

/** Without a browser on the machine: Debian's package where we may install it, else the test library's own. */
export function installBrowser() {
  if (findBrowser()) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium', 'Installing Chromium');
  } else {
    run('playwright install chromium', 'No Chromium on PATH nor named by CHROMIUM: fetching one for the tests');
  }
}

function run(command, what) {
  console.log(`${what} ...`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const { status } = spawnSync(command, { shell: true, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status === 0) return;
  console.error(`"${command}" failed.`);
  process.exit(1);
}
