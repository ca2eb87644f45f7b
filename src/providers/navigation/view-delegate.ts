/*
 * Creates a component for Ionic, places its element in the container and ties it to Angular's
 * change detection until Ionic has it removed. A `WeakMap` leads from the element back to the
 * component, since the element is all that Ionic hands over on removal.
 */
import {
  ApplicationRef,
  type ComponentRef,
  EnvironmentInjector,
  Injectable,
  Injector,
  type Type,
  createComponent,
  inject,
} from '@angular/core';
import type { FrameworkDelegate } from '@ionic/core';
import { PageParts } from '../lists/page-parts';
import { CAN_LEAVE, NavController } from './nav-controller';
import { nextTask } from './next-task';

const HOOKS = ['ionViewWillEnter', 'ionViewDidEnter', 'ionViewWillLeave', 'ionViewDidLeave'] as const;
type Hooks = Partial<Record<(typeof HOOKS)[number], () => void>>;

/**
 * Puts components into Ionic's stacks and modals, where they can inject what the holder provides. Ionic has such a
 * class too, but that one brings all of Angular's forms into the first load.
 */
@Injectable({ providedIn: 'root' })
export class ViewDelegate implements FrameworkDelegate {
  private readonly app = inject(ApplicationRef);
  private readonly environmentInjector = inject(EnvironmentInjector);
  private readonly elementInjector = inject(Injector);
  private readonly views = new WeakMap<HTMLElement, ComponentRef<Hooks>>();

  async attachViewToDom(
    container: HTMLElement,
    component: Type<Hooks>,
    inputs: Record<string, unknown> = {},
    classes: string[] = [],
  ): Promise<HTMLElement> {
    await nextTask();
    const { environmentInjector } = this;
    // Null where the holder provides no stack; the steps below allow for that.
    const navCtrl = this.elementInjector.get(NavController, null);
    const elementInjector = Injector.create({
      parent: this.elementInjector,
      providers: [
        { provide: CAN_LEAVE, useValue: navCtrl?.canLeave() },
        { provide: PageParts, deps: [] },
      ],
    });
    const view = createComponent(component, { environmentInjector, elementInjector });
    const element = view.location.nativeElement as HTMLElement;
    // Set before the first change detection, so that `ngOnInit` already sees them.
    for (const [name, value] of Object.entries(inputs)) view.setInput(name, value);
    for (const hook of HOOKS) {
      element.addEventListener(hook, () => {
        // Looked up when the event fires; a component without that hook is passed over.
        view.instance[hook]?.();
        view.changeDetectorRef.markForCheck();
      });
    }
    element.classList.add(...classes);
    // The new page goes beneath the one that stays in sight, so it starts out hidden, from screen
    // readers too.
    if (navCtrl?.staying) {
      navCtrl.staying.before(element);
      element.classList.add('ion-page-hidden'); // as Ionic does with those that were covered
      element.ariaHidden = 'true';
    } else {
      container.append(element);
    }
    this.app.attachView(view.hostView);
    view.changeDetectorRef.detectChanges(); // before the first hook runs
    this.views.set(element, view);
    return element;
  }

  removeViewFromDom(_container: HTMLElement, element: HTMLElement): Promise<void> {
    // Destroying the component also detaches its view from the application; an unknown element is
    // ignored.
    this.views.get(element)?.destroy();
    return Promise.resolve();
  }
}
