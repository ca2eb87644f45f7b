import { type AnimationBuilder, createAnimation } from '@ionic/core/components';
import { isAndroid } from '../../platform/platform';

interface Change {
  enteringEl: HTMLElement;
  leavingEl?: HTMLElement;
  direction?: 'forward' | 'back';
  duration?: number;
}

/** A page slides in and out over the one behind it as a whole: the framework's own leaves out what a component wraps. */
export const pageTransition: AnimationBuilder = (_, change: Change) => {
  const { enteringEl, leavingEl, direction, duration } = change;
  const isBack = direction === 'back';
  const slide = (page: HTMLElement, from: string, to: string) =>
    createAnimation().addElement(page).fromTo('transform', `translateX(${from})`, `translateX(${to})`);
  const entering = slide(enteringEl, isBack ? '-33%' : '100%', '0').beforeRemoveClass('ion-page-invisible');
  const leaving = leavingEl && slide(leavingEl, '0', isBack ? '100%' : '-33%');
  (isBack ? leaving : entering)
    ?.beforeStyles({ 'box-shadow': '0 0 32px rgb(22 48 63 / 35%)' })
    .afterClearStyles(['box-shadow']);
  // Until it is taken away; a swipe that was given up leaves it where it was.
  if (isBack) {
    leaving?.onFinish((step) => {
      if (step) leavingEl!.style.display = 'none';
    });
  }
  return createAnimation()
    .duration(duration || (isAndroid ? 280 : 480))
    .easing('cubic-bezier(0.32, 0.72, 0, 1)')
    .fill('both')
    .addAnimation(leaving ? [entering, leaving] : entering);
};
