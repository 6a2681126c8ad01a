import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useGoBackOrClose } from 'attendee-common';
import { useLookup } from '../data/useLookup';
import { IntegrableRefundRequest } from '../IntegrableRefundRequest';
import type { IntegrableRefundProps } from '../refundRecords';
import { ErrorScreen, LoadingScreen, NavigationBar, RefundSafeAreaView } from '../screenKit/flowKit';
import { fetchOrderTexts, type OrderTexts } from './fetchOrderTexts';

const Stack = createNativeStackNavigator();

/** The flow that a link opens, with the texts of the user's own order. */
export function LinkedRefund(props: IntegrableRefundProps) {
  const { order } = props;
  const { response, ...lookup } = useLookup<OrderTexts>(['orderTexts', order], () => fetchOrderTexts(order));
  if (response) return <IntegrableRefundRequest {...props} {...response} />;
  return (
    // A container without a stack never reports to the host.
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LinkedOrder">{() => <LinkedOrder {...lookup} />}</Stack.Screen>
    </Stack.Navigator>
  );
}

function LinkedOrder({ loading, error, retry }: Omit<ReturnType<typeof useLookup>, 'response'>) {
  return (
    <RefundSafeAreaView>
      <NavigationBar navigateTo={useGoBackOrClose()} />
      <LoadingScreen loading={loading} />
      <ErrorScreen error={error} onRetry={retry} />
    </RefundSafeAreaView>
  );
}
