import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SWIPE_BACK_FROM_EDGE, useSession } from 'attendee-common';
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
  // The routes hold one user's order, so the flow starts over for another user or order.
  const flowKey = `${useSession()}:${props.id}`;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, ...SWIPE_BACK_FROM_EDGE }}>
      <Stack.Group navigationKey={flowKey}>
        <Stack.Screen name="ChangeProcess" getComponent={() => ProcessSelection} initialParams={props} />
        <Stack.Screen name="ItemSelection" getComponent={() => ItemSelection} />
        <Stack.Screen name="NewEventSelection" getComponent={() => EventSelection} />
        <Stack.Screen name="NewItemSelection" getComponent={() => NewIemSelection} />
        <Stack.Screen name="ReviewChanges" getComponent={() => ReviewChanges} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
