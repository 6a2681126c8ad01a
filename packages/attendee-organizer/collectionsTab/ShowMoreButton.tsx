/*
 * Shows a button that loads the next part of a list and is disabled, with a spinner, while that
 * runs. The caller supplies the loading, and its promise alone decides the outcome: resolving
 * sends the success event, rejecting shows the toast and sends the failure event. A load that
 * resolves without bringing anything therefore counts as completed.
 */
import { useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText } from 'pellucine';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { useOnLoadMoreFailureToast } from './useOnLoadMoreFailureToast';

interface Props {
  /** Rejects if nothing could be loaded. */
  loadMore: () => Promise<void>;
  onLoadMoreFailureMessage: string;
  analyticsParams: Record<string, string>;
}

export function ShowMoreButton({ loadMore, onLoadMoreFailureMessage, analyticsParams: params }: Props) {
  const t = useT();
  const { showToast } = useOnLoadMoreFailureToast();
  const [isBusy, setIsBusy] = useState(false);

  async function showMore() {
    setIsBusy(true);
    trackEvent({ action: HEAP_EVENTS.SHOW_MORE_BUTTON_CLICK, params });
    try {
      await loadMore();
      trackEvent({ action: HEAP_EVENTS.SHOW_MORE_COMPLETED_SUCCESSFULLY, params });
    } catch {
      showToast({ duration: 5000, message: onLoadMoreFailureMessage });
      trackEvent({ action: HEAP_EVENTS.SHOW_MORE_FAILURE, params });
    }
    // Reached after a success and a failure alike, since the catch block doesn't throw again.
    // After a failure the button can thus be pressed for another try.
    setIsBusy(false);
  }

  return (
    <Button variant="outline" isDisabled={isBusy} onPress={showMore}>
      {/* Also there while it can't be seen, so that the button keeps its size. */}
      <ButtonText opacity={isBusy ? 0 : 1}>{t('Show more')}</ButtonText>
      {isBusy && <ButtonSpinner style={StyleSheet.absoluteFill} />}
    </Button>
  );
}
