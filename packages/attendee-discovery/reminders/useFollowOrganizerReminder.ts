/*
 * Decides when the sheet that proposes following an organizer opens, and handles the two ways it
 * ends, a follow or a dismissal. A request to show it passes the flag and the proposal check,
 * waits for an asynchronous check, and then tests the current state again before opening. The open
 * state is stored as the session in which it opened. A follow that gets its toast and a dismissal
 * both record the organizer as handled, which feeds back into the proposal check.
 */
import {
  AccountChangedError,
  Logger,
  setFollowOrganizerReminderSeen,
  useFollowOrganizerReminderActions,
  useFollowOrganizerReminderData,
  useFollowOrganizerToast,
  useSession,
  useStableCallback,
  whileSameAccount,
} from 'attendee-common';
import { useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../telemetry/heapEvents';
import type { FollowOrganizerCloseReason } from './FollowOrganizerCloseReason';
import {
  shouldShowFollowOrganizerReminder,
  shouldShowFollowOrganizerReminderWithSession,
} from './reminderConditions';
import { useFollowOrganizerReminderFlag } from './useFollowOrganizerReminderFlag';

const TOAST_DURATION_MS = 5000;

export function useFollowOrganizerReminder(isLocationSheetOpen: boolean) {
  // False until the flag has been read, so an earlier request ends at the first check in
  // `handleShowFollowOrganizerReminder`.
  const isEnabled = useFollowOrganizerReminderFlag();
  const data = useFollowOrganizerReminderData();
  const { eventName, organizerId, organizerName, organizerLogoUrl, showBadge } = data;
  const { followOrganizer, isProcessing, error } = useFollowOrganizerReminderActions();
  const { showToast } = useFollowOrganizerToast();
  const [handledOrganizerId, setHandledOrganizerId] = useState<string>();
  // A sheet opened for one user must not still be open for the next.
  const session = useSession();
  const [openedInSession, setOpenedInSession] = useState<number>();
  // Derived rather than reset: if the sheet opened in session 3 and the session becomes 4, this is
  // false in that same render, with no effect needed.
  const isOpen = openedInSession === session;
  const hasProposal = shouldShowFollowOrganizerReminder(data, handledOrganizerId);

  useEffect(() => {
    if (isOpen) track(HEAP_EVENTS.ORGANIZER_RECOMMENDATION_SHOWN);
  }, [isOpen]);

  // The past orders may arrive late, when the sheet would cover what the user is doing.
  const openUnless = useStableCallback((isBusy: () => boolean) => {
    // These conditions are tested after the wait, since the location sheet may have opened
    // meanwhile. `isBusy` is handed over as a function for the same reason: its answer must be the
    // one at this moment.
    if (hasProposal && !isLocationSheetOpen && !isBusy()) setOpenedInSession(session);
  });
  const close = () => setOpenedInSession(undefined);

  // The tracker asks again whenever this identity changes, so it must not change when the sheet closes.
  const handleShowFollowOrganizerReminder = useCallback(
    async (isBusy: () => boolean) => {
      if (!isEnabled || !hasProposal || !organizerId) return;
      try {
        if (await shouldShowFollowOrganizerReminderWithSession(organizerId)) openUnless(isBusy);
      } catch (failure) {
        Logger.log('Error checking the follow organizer reminder:', failure);
      }
    },
    [isEnabled, hasProposal, organizerId, openUnless],
  );

  function confirmFollow(id: string) {
    if (!organizerName) return Logger.log('Cannot show toast: missing organizer name');
    showToast({
      type: 'followed',
      name: organizerName,
      imageUrl: organizerLogoUrl,
      showBadge,
      duration: TOAST_DURATION_MS,
    });
    if (Platform.OS === 'ios') track(HEAP_EVENTS.FOLLOW_ORGANIZER_SUCCESS);
    setHandledOrganizerId(id);
  }

  async function handleFollowOrganizerReminder() {
    if (!organizerId) return;
    track(HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK);
    try {
      await whileSameAccount(followOrganizer(organizerId));
      confirmFollow(organizerId);
    } catch (failure) {
      // The outcome belongs to the previous account, so the next user gets neither a toast nor a
      // handled organizer from it.
      if (failure instanceof AccountChangedError) return;
      Logger.log('Error following organizer:', failure);
      // The organizer is not marked as handled here, so a failed follow leaves it open to a later
      // proposal.
      showToast({ type: 'error', duration: TOAST_DURATION_MS });
    }
    close();
  }

  async function handleCloseFollowOrganizerReminder(reason: FollowOrganizerCloseReason) {
    if (organizerId) {
      // The sheet stays open until the seen mark is stored.
      await setFollowOrganizerReminderSeen(organizerId);
      setHandledOrganizerId(organizerId);
    }
    close();
    track(HEAP_EVENTS.ORGANIZER_RECOMMENDATION_DISMISSED, reason);
  }

  return {
    showFollowOrganizerReminderSheet: isOpen,
    isFollowOrganizerReminderEnabled: isEnabled,
    organizerFollowMetadata: { eventName, organizerId, organizerName, organizerLogoUrl, showBadge },
    isFollowOrganizerReminderLoading: isProcessing,
    followOrganizerReminderError: error,
    handleShowFollowOrganizerReminder,
    handleFollowOrganizerReminder,
    handleCloseFollowOrganizerReminder,
  };
}

/**
 * Only a dismissal passes a label, namely its reason.
 */
const track = (action: string, label?: string) =>
  trackEvent({ action, category: HEAP_CATEGORIES.FOLLOW_REMINDER, label });
