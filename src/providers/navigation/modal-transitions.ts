/*
 * Builds the animations that modals come and go with, looked up by name. Each entry is a function
 * that gets the modal element and finds the parts to move only when it is called.
 */
import { type AnimationBuilder, createAnimation } from '@ionic/core/components';

export type ModalTransition =
  'modal-expand-leave' | 'modal-expand-enter' | 'modal-top-down' | 'modal-down-top' | 'modal-fade-out';

type Move = [property: 'transform' | 'opacity', from: string | number, to: string | number];

const transition =
  (
    duration: number,
    before: Record<string, string | number>,
    moves: Move[],
    fadingSelector?: string,
  ): AnimationBuilder =>
  (modal: HTMLElement) => {
    // The wrapper is sought in the shadow root, which a query on the modal itself doesn't enter.
    // `before` is spread last, so it can override the opacity.
    const wrapper = createAnimation()
      .addElement((modal.shadowRoot ?? modal).querySelector('.modal-wrapper')!)
      .beforeStyles({ opacity: 1, ...before });
    for (const [property, from, to] of moves) wrapper.fromTo(property, from, to);
    const all = createAnimation()
      .addElement(modal)
      .duration(duration)
      .easing('cubic-bezier(0.19, 1, 0.22, 1)')
      .addAnimation(wrapper);
    // Without a selector, or when nothing matches it, only the wrapper moves.
    const fading = fadingSelector && modal.querySelector(fadingSelector);
    if (fading) all.addAnimation(createAnimation().addElement(fading).fromTo('opacity', 1, 0));
    return all;
  };

/**
 * Percentages refer to the wrapper's own height: at -100% it lies one height above its place, so
 * `modal-top-down` comes in from above.
 */
export const modalTransitions: Record<ModalTransition, AnimationBuilder> = {
  'modal-expand-leave': transition(
    500,
    { transform: 'scale(0)' },
    [
      ['transform', 'scale(1)', 'scale(0)'],
      ['opacity', 1, 1],
    ],
    '.wrapper',
  ),
  'modal-expand-enter': transition(500, { transform: 'scale(0)' }, [
    ['transform', 'scale(0)', 'scale(1)'],
    ['opacity', 1, 1],
  ]),
  'modal-top-down': transition(150, { transform: 'translateY(-100%)' }, [
    ['transform', 'translateY(-100%)', 'translateY(0)'],
  ]),
  'modal-down-top': transition(150, { transform: 'translateY(-100%)' }, [
    ['transform', 'translateY(0)', 'translateY(-100%)'],
    ['opacity', 1, 1],
  ]),
  'modal-fade-out': transition(150, {}, [['opacity', 1, 0]]),
};
