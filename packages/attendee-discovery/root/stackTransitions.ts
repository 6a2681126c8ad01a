import { Listeners } from 'attendee-common';

const transitionEnds = new Listeners();

/** For the stack: a screen that was closed doesn't learn when its transition ends, but the one below it does. */
export const transitionListeners = {
  transitionEnd: () => transitionEnds.notify(),
};

/** Longer than any transition, for a stack that reports none. */
const LONGEST_TRANSITION_MS = 1000;

/** Calls back once the screen change that has just been asked for has ended. Until then iOS lets the host present nothing. */
export function afterTransition(callback: () => void) {
  const end = () => {
    clearTimeout(timer);
    unsubscribe();
    callback();
  };
  const timer = setTimeout(end, LONGEST_TRANSITION_MS);
  const unsubscribe = transitionEnds.subscribe(end);
}
