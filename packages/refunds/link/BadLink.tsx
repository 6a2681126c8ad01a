import { useCloseScreen } from 'attendee-common';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorScreen, NavigationBar, RefundSafeAreaView } from '../screenKit/flowKit';

/** Reading the link again would not help, so the only way on is back to the host. */
export function BadLink() {
  const close = useCloseScreen();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RefundSafeAreaView>
        <NavigationBar navigateTo={close} />
        <ErrorScreen error />
      </RefundSafeAreaView>
    </SafeAreaProvider>
  );
}
