/*
 * Builds the handler that submits the interests step: it tracks the press, saves the changes if
 * there are some, and then navigates with the full selection and the location.
 */
import { Logger, whileSameAccount } from 'attendee-common';
import { updateUserInterests } from '../data/updateUserInterests';
import { useNavigationAfterInterests } from '../nextSteps';
import { useInterests, useLocation } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';

/**
 * Pairs of a category's id and the last thing done to it, 'save' or 'unsave'.
 */
type Changes = ReturnType<typeof useInterests>['interestChanges'];

/** Saves what the user has changed, then leads on. A failure to save keeps nobody here. */
export function useSubmitInterests() {
  const { selectedInterests, interestChanges } = useInterests();
  const { location } = useLocation();
  const navigateAfterInterests = useNavigationAfterInterests();

  return async () => {
    trackEvent({
      action: EVENTS.INTERESTS_CONTINUE_PRESS,
      params: { interests: selectedInterests.map(({ name }) => name).join(',') },
    });
    try {
      // A failed save is dealt with inside submitInterestsSelection and doesn't stop the
      // navigation. A rejection from whileSameAccount itself does: it goes to the catch below.
      if (interestChanges.size > 0) await whileSameAccount(submitInterestsSelection(interestChanges));
      await navigateAfterInterests({ location, interests: selectedInterests });
    } catch (error) {
      Logger.log('Error navigating after interests:', error);
    }
  };
}

async function submitInterestsSelection(changes: Changes) {
  try {
    // Both requests run side by side, even if one has no ids. If either fails, the error is
    // reported once.
    await Promise.all([
      updateUserInterests({ action: 'save', tags: idsOf(changes, 'save') }),
      updateUserInterests({ action: 'unsave', tags: idsOf(changes, 'unsave') }),
    ]);
  } catch (error) {
    Logger.log('Error updating user interests:', error);
    trackEvent({ action: EVENTS.INTERESTS_UPDATE_ERROR });
  }
}

/**
 * Ids are strings, so they are compared as numbers: '99' goes before '103', which a plain sort
 * would reverse.
 */
const idsOf = (changes: Changes, action: 'save' | 'unsave') =>
  [...changes]
    .filter(([, change]) => change === action)
    .map(([id]) => id)
    .sort((one, other) => Number(one) - Number(other));
