/*
 * Renders a button that follows all suggested friends with one mutation, and shows a spinner while
 * it runs.
 */
import { useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText } from 'pellucine';
import { useFollowAllAction } from '../../data/relationships/useFollowAllAction';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

export function FollowAllButton({ onAllFollowed }: { onAllFollowed: () => void }) {
  const t = useT();
  const { mutateAsync } = useFollowAllAction();

  const [followAll, isPending] = useOneAtATime(() => {
    trackEvent({ action: HEAP_EVENTS.FOLLOW_ALL_FRIENDS_CLICKED });
    // The caller is told before the request starts, so this runs even when the request fails
    // later.
    onAllFollowed();
    // Returning the promise ties isPending to the request; without it the button would not stay
    // disabled until the answer.
    return mutateAsync();
  });

  return (
    <Button size="lg" accessibilityLabel={t('Follow all')} isDisabled={isPending} onPress={followAll}>
      {isPending ? (
        <ButtonSpinner testID="follow-all-spinner" size="small" />
      ) : (
        <ButtonText testID="follow-all-button">{t('Follow all')}</ButtonText>
      )}
    </Button>
  );
}
