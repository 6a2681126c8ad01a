import { LoadingSpinner, timeLimits, useOverdue } from 'attendee-common';
import { Center } from 'pellucine';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { onboardingStyles } from '../../onboardingStyles';
import { useDevTracingContext } from '../DevTracingProvider';
import { ErrorScreen } from './ErrorScreen';

interface Props {
  isLoading: boolean;
  /** Whether it is known what stands above the list. Later it would push the rows down. */
  isTopKnown: boolean;
  error: Error | null;
  retry: () => void;
  children: ReactNode;
}

/** Shows a tab's children once its data has loaded, and ends the screen's trace at that moment. */
export function TabContent({ isLoading, isTopKnown, error, retry, children }: Props) {
  const { stopIfNeeded, stopStartup } = useDevTracingContext();
  // The top gets time of its own, however long the list has taken.
  const isOverdue = useOverdue(timeLimits.optional, !isLoading);
  const isPending = isLoading || (!isTopKnown && !isOverdue && !error);

  useEffect(() => {
    if (isPending) return;
    stopIfNeeded();
    if (error) stopStartup();
  }, [isPending, error, stopIfNeeded, stopStartup]);

  return (
    <View style={[onboardingStyles.root, onboardingStyles.flex]}>
      {isPending ? (
        <Center flex={1}>
          <LoadingSpinner size="large" />
        </Center>
      ) : error ? (
        <ErrorScreen retry={retry} />
      ) : (
        children
      )}
    </View>
  );
}
