/*
 * Loads the saved events, the followed ids and the details of the followed guides into shared
 * state before their screens ask for them. The sign-in state at mount decides which loads may
 * start: saved events need a signed-in user, followed ids only an answer other than guest. The
 * guide details wait for no answer but for the shared list to have ids, whoever filled it. Nothing
 * is returned; the results are read from the store and the list.
 */
import {
  Authentication,
  commonDataStore,
  Logger,
  useEventBookmarks,
  useFollowingGuidesList,
  useSession,
} from 'attendee-common';
import { useEffect, useRef, useState } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { FOLLOWING_GUIDES_INITIALIZED, SAVED_EVENT_IDS, savedEventKey } from '../data/storeKeys';
import { cacheGuidesInTurn } from '../data/useCases/fetchAndCacheGuideDetails';
import { getAllSavedEvents } from './getAllSavedEvents';
import { useFollowedIdsLoad } from './useFollowedIdsLoad';

/**
 * Fills the common data store, once for each mount, with what the saved tab and the guide screen show first.
 * It mounts with the app's first screen, so it leaves the effect runtime unloaded until a request is due.
 */
export function useSavedDataPrefetch() {
  const user = useUserAtMount();
  useSavedEvents(user === 'signedIn');
  useFollowedIds(user);
  useFollowedGuides();
}

/**
 * 'unknown' means that the check failed. Saved events are then skipped, but the followed ids are
 * still requested.
 */
type User = 'pending' | 'signedIn' | 'guest' | 'unknown';

function useUserAtMount() {
  const [user, setUser] = useState<User>('pending');
  // Asked once, so the answer describes the user at mount and doesn't follow a later sign-in.
  useEffect(() => {
    Authentication.isAuthenticated().then(
      isAuthenticated => setUser(isAuthenticated ? 'signedIn' : 'guest'),
      error => {
        Logger.error('Failed to get authentication state for user', error);
        setUser('unknown');
      },
    );
  }, []);
  return user;
}

function useSavedEvents(isSignedIn: boolean) {
  const { bookmarks } = useEventBookmarks();
  // A ref, so that marking the ids as stored causes no render. Later bookmark changes leave the
  // stored ids as they were.
  const areIdsStored = useRef(false);
  const [isDone, setDone] = useState(false);

  useEffect(() => {
    if (!isSignedIn || areIdsStored.current) return;
    areIdsStored.current = true;
    commonDataStore.set(SAVED_EVENT_IDS, bookmarks);
  }, [isSignedIn, bookmarks]);

  // Until a load succeeds, a change of the bookmarks starts another, so a failure isn't final.
  // After a success `isDone` turns this off for the rest of the mount.
  useExecuteEffect(
    {
      enabled: isSignedIn && !isDone,
      task: () => getAllSavedEvents(bookmarks, !isSignedIn),
      onSuccess(events) {
        for (const [eventId, event] of events) commonDataStore.set(savedEventKey(eventId), event);
        setDone(true);
      },
      onError: cause => Logger.error('Failed to fetch saved event data', cause),
    },
    [bookmarks],
  );
}

function useFollowedIds(userAtMount: User) {
  const { setGuidesList } = useFollowingGuidesList();
  const session = useSession();
  // Keeps the session of the first render, since the state's initial value is ignored afterwards.
  const [sessionAtMount] = useState(session);
  // Once the session changes, the answer 'guest' no longer holds. This turns false, which enables
  // the load below for the user who has signed in.
  const isGuest = userAtMount === 'guest' && session === sessionAtMount;

  useEffect(() => {
    if (!isGuest) return;
    // A guest's empty list is already complete, so it is marked as filled without a request.
    setGuidesList([]);
    commonDataStore.set(FOLLOWING_GUIDES_INITIALIZED, true);
  }, [isGuest, setGuidesList]);

  useFollowedIdsLoad({
    // The task checks the sign-in state again, so it can succeed where the first check failed.
    enabled: userAtMount !== 'pending' && !isGuest,
    onError: cause => Logger.error('Failed to fetch following guide ids', cause),
  });
}

function useFollowedGuides() {
  const { guideIds } = useFollowingGuidesList();
  const [isDone, setDone] = useState(false);

  // If the list changes before the first success, the load runs again with the new ids. Guides
  // followed after that aren't prefetched.
  useExecuteEffect(
    {
      enabled: guideIds.length > 0 && !isDone,
      task: () => cacheGuidesInTurn(guideIds),
      onSuccess: () => setDone(true),
    },
    [guideIds],
  );
}
