import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlainScreen } from 'attendee-common';
import type { IntegrableRefundProps } from './refundRecords';

const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

/** The way to a refund, for a screen of another feature. Its own screens are still to be built. */
export const IntegrableRefundRequest = (props: IntegrableRefundProps) => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    initialRouteName={'skipItemSelection' in props ? 'ReasonSelection' : 'ItemSelection'}
  >
    {['ItemSelection', 'ReasonSelection', 'ReviewRefund'].map(name => (
      <Stack.Screen key={name} name={name} component={PlainScreen} initialParams={{ ...props }} />
    ))}
  </Stack.Navigator>
);
