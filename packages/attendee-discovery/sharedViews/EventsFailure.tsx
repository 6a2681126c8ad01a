import { useFailureAnnouncement, useFailureTitle, useRetryOnReturn, useT } from 'attendee-common';
import { useToast } from 'pellucine';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { REFRESH_FAILURE_TOAST } from '../home/useRefreshFailureToast';
import { EmptyStateView } from './EmptyStateView';
import { logRetryAction } from './logRetryAction';

/**
 * Stands where the events would be that failed to load, so that the search bar, the tabs and other events stay in reach.
 * It tries again by itself when the user or the network is back.
 */
export function EventsFailure({ onRetry }: { onRetry(): void }) {
  const t = useT();
  const title = useFailureTitle();
  useFailureAnnouncement(title);
  useRetryOnReturn(true, onRetry);
  const { close } = useToast();
  // The toast about the last events would say the same once more.
  useEffect(() => close(REFRESH_FAILURE_TOAST), [close]);

  function tryAgain() {
    logRetryAction();
    onRetry();
  }

  return (
    <View style={styles.place}>
      <EmptyStateView
        title={title}
        body={t("We couldn't load the events.")}
        buttonTitle={t('Try again')}
        onButtonPress={tryAgain}
        accessibilityLiveRegion="polite"
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flexGrow: 1, paddingVertical: 24 } });
