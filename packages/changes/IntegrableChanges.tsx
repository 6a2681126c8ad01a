import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlainScreen } from 'attendee-common';
import type { IntegrableChangesProps } from './IntegrableChangesProps';

const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

/** The way to other tickets, for a screen of another feature. Its own screens are still to be built. */
export const IntegrableChanges = (props: IntegrableChangesProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="ChangeProcess" component={PlainScreen} initialParams={{ ...props }} />
    {['ItemSelection', 'NewEventSelection', 'NewItemSelection', 'ReviewChanges'].map(name => (
      <Stack.Screen key={name} name={name} component={PlainScreen} />
    ))}
  </Stack.Navigator>
);
