import { useFollowingGuidesList } from 'attendee-common';
import { useRef } from 'react';
import { useAsyncEffect } from '../data/runtime/useAsyncEffect';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { useRunTask } from '../data/runtime/useRunTask';
import { getAuthStatus, subscribeToAuthUpdates } from '../data/useCases/authentication';
import { applyPendingFollowGuide, applyPendingSaveEvent } from '../data/useCases/pendingPresses';

type Press = (isAuthenticated: boolean) => void;

/**
 * Returns a function that calls a press with the sign-in state, as soon as the host has reported it.
 * Also applies what a guest pressed once they have signed in.
 */
export function useSignInState(onError: () => void) {
  const run = useRunTask();
  const { addGuide } = useFollowingGuidesList();
  const isAuthenticated = useRef<boolean>(undefined);
  const waiting = useRef<Press[]>([]);

  function report(state: boolean) {
    isAuthenticated.current = state;
    for (const press of waiting.current.splice(0)) press(state);
  }

  function handleUpdate(state: boolean) {
    report(state);
    run({ task: applyPendingFollowGuide(state, addGuide) });
    run({ task: applyPendingSaveEvent(state) });
  }

  useExecuteEffect(
    {
      task: getAuthStatus,
      // An update that has arrived in the meantime is newer.
      onSuccess: state => report(isAuthenticated.current ?? state),
      onError() {
        waiting.current = [];
        report(isAuthenticated.current ?? false);
        onError();
      },
    },
    [],
  );

  useAsyncEffect(
    () => run({ task: subscribeToAuthUpdates(handleUpdate), onSuccess: unsubscribe => unsubscribe }),
    [],
  );

  return (press: Press) => {
    if (isAuthenticated.current === undefined) waiting.current.push(press);
    else press(isAuthenticated.current);
  };
}
