/*
 * Gives callers a `showToast` that splits off the duration for the toast host and renders the rest
 * of the notice as `OnFollowToast`.
 */
import { useBottomToast } from 'attendee-common';
import { OnFollowToast, type OnFollowToastProps } from './OnFollowToast';

interface FollowNotice extends OnFollowToastProps {
  /** In milliseconds. */
  duration: number;
}

export function useOnFollowToast() {
  const toast = useBottomToast();
  return {
    showToast({ duration, ...content }: FollowNotice) {
      toast.show({ keepOthers: true, inset: 0, duration, render: () => <OnFollowToast {...content} /> });
    },
  };
}
