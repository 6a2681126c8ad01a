import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ChangesRoutes } from './ChangesRoutes';
import { EventSelection } from './eventSelection/EventSelection';
import type { IntegrableChangesProps } from './IntegrableChangesProps';
import { ItemSelection } from './itemSelection/ItemSelection';
import { NewIemSelection } from './newItemSelection/NewIemSelection';
import { ProcessSelection } from './processSelection/ProcessSelection';
import { ReviewChanges } from './review/ReviewChanges';

const Stack = createNativeStackNavigator<ChangesRoutes>();

/** The flow that changes a ticket's date or type. Other features embed it as a screen of their own stack. */
export function IntegrableChanges(props: IntegrableChangesProps) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ChangeProcess" getComponent={() => ProcessSelection} initialParams={props} />
      <Stack.Screen name="ItemSelection" getComponent={() => ItemSelection} />
      <Stack.Screen name="NewEventSelection" getComponent={() => EventSelection} />
      <Stack.Screen name="NewItemSelection" getComponent={() => NewIemSelection} />
      <Stack.Screen name="ReviewChanges" getComponent={() => ReviewChanges} />
    </Stack.Navigator>
  );
}
