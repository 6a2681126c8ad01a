/*
 * Puts a collection's details and its past events on a stack of their own, under one provider. As
 * the provider is outside the navigator, both screens read the same event lists, and moving
 * between them does not mount it again. That is also why neither route needs params.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { CollectionDetailsProvider } from './CollectionDetailsProvider';
import { type CollectionDetailsRoutes, CollectionDetailsStackRoutes } from './CollectionDetailsStackRoutes';
import { CollectionDetailsView } from './details/CollectionDetailsView';
import { PastEventsView } from './PastEventsView';

/**
 * Created once for the module. A navigator made during a render would be a new component type each
 * time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator<CollectionDetailsRoutes>();

export const CollectionDetails = (
  props: Omit<ComponentProps<typeof CollectionDetailsProvider>, 'children'>,
) => (
  <CollectionDetailsProvider {...props}>
    <Stack.Navigator
      initialRouteName={CollectionDetailsStackRoutes.CollectionDetails}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={CollectionDetailsStackRoutes.CollectionDetails} component={CollectionDetailsView} />
      <Stack.Screen name={CollectionDetailsStackRoutes.PastEvents} component={PastEventsView} />
    </Stack.Navigator>
  </CollectionDetailsProvider>
);
