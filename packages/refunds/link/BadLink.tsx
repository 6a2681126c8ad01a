import { FlowBadLink } from 'attendee-common';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** Stands outside a navigator, which would provide the insets. */
export function BadLink() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <FlowBadLink />
    </SafeAreaProvider>
  );
}
