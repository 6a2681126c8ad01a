import { LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { onboardingStyles } from '../../onboardingStyles';
import { useDevTracingContext } from '../DevTracingProvider';
import { ErrorScreen } from './ErrorScreen';

interface Props {
  isLoading: boolean;
  error: Error | null;
  retry: () => void;
  children: ReactNode;
}

/** Shows a tab's children once its data has loaded, and ends the screen's trace at that moment. */
export function TabContent({ isLoading, error, retry, children }: Props) {
  const { stopIfNeeded, stopStartup } = useDevTracingContext();

  useEffect(() => {
    if (isLoading) return;
    stopIfNeeded();
    if (error) stopStartup();
  }, [isLoading, error, stopIfNeeded, stopStartup]);

  return (
    <View style={[onboardingStyles.root, onboardingStyles.flex]}>
      {isLoading ? (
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
