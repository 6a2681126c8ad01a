import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlainScreen } from 'attendee-common';
import type { RefundDetails } from './refundRecords';

const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

/** One refund request, for a screen of another feature. Its own screen is still to be built. */
export const IntegrableRefundRequestDetails = (props: RefundDetails) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="RefundRequestDetails" component={PlainScreen} initialParams={{ ...props }} />
  </Stack.Navigator>
);
