/*
 * Wraps the details of a request in a stack with a single screen, so that they arrive as route
 * params and the opener needs no route of its own for them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RefundDetails } from './refundRecords';
import { RefundRequestDetails } from './requestDetails/RefundRequestDetails';

const Stack = createNativeStackNavigator<{ RefundRequestDetails: RefundDetails }>();

/** One refund request, for a screen of another feature. */
export const IntegrableRefundRequestDetails = (props: RefundDetails) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="RefundRequestDetails"
      getComponent={() => RefundRequestDetails}
      initialParams={props}
    />
  </Stack.Navigator>
);
