/*
 * Runs the refund steps in a stack of their own and hands each screen the opener's props as its
 * initial params, which React Navigation merges with those passed on navigating. The mere presence
 * of skipItemSelection, even as false or undefined, makes the reasons the first screen, so an
 * opener that wants the selection must omit the key.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SWIPE_BACK_FROM_EDGE } from 'attendee-common';
import { ItemSelection } from './itemSelection/ItemSelection';
import type { RefundRoutes } from './RefundRoutes';
import { ReasonSelection } from './reasonSelection/ReasonSelection';
import type { IntegrableRefundProps } from './refundRecords';
import { ReviewRefund } from './review/ReviewRefund';

const Stack = createNativeStackNavigator<RefundRoutes>();

/** The steps of a refund request, for a screen of another feature. */
export const IntegrableRefundRequest = (props: IntegrableRefundProps) => (
  <Stack.Navigator
    screenOptions={{ headerShown: false, ...SWIPE_BACK_FROM_EDGE }}
    initialRouteName={'skipItemSelection' in props ? 'ReasonSelection' : 'ItemSelection'}
  >
    <Stack.Screen name="ItemSelection" getComponent={() => ItemSelection} initialParams={props} />
    <Stack.Screen name="ReasonSelection" getComponent={() => ReasonSelection} initialParams={props} />
    <Stack.Screen name="ReviewRefund" getComponent={() => ReviewRefund} initialParams={props} />
  </Stack.Navigator>
);
