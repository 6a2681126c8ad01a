/*
 * Declares the tab's screens as one native stack without headers. Ordinary screens are pushed,
 * while those in the group are presented as modals and wrapped in `ModalArea`, which supplies
 * their safe area. The stack's listeners announce each finished transition, and that is what
 * `afterTransition` waits for before it calls back.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AnnouncementScreen } from '../announcement/AnnouncementScreen';
import { ConciergeChatScreen } from '../chat/ConciergeChatScreen';
import { chatScreenOptions } from '../chat/chatScreenOptions';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { ReportAdScreen } from '../feed/reportAd/ReportAdScreen';
import { AllVibesScreen } from '../feed/seeAll/AllVibesScreen';
import { EventSectionScreen } from '../feed/seeAll/EventSectionScreen';
import { VibeListScreen } from '../feed/seeAll/VibeListScreen';
import { FilterModalNavigator } from '../filters/FilterModalNavigator';
import { HomeScreen } from '../home/HomeScreen';
import { LocationScreen } from '../location/LocationScreen';
import { ErrorScreen } from '../sharedViews/ErrorScreen';
import { ModalArea } from './ModalArea';
import { transitionListeners } from './stackTransitions';

/**
 * Created once at module level: a navigator created during render would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator<DiscoveryRoutes>();

/** `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown. */
export function DiscoveryStack() {
  // The home screen comes first and is therefore the initial route when no initial state is given.
  // Options closer to a screen win: `ReportAdScreen` replaces the group's `fullScreenModal` with
  // `modal`, but keeps the group's layout and the hidden header. A screen added to the group gets
  // `ModalArea` without further work, while one added outside it does not.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenListeners={transitionListeners}>
      <Stack.Screen name="HomeScreen" getComponent={() => HomeScreen} />
      <Stack.Screen name="ErrorScreen" getComponent={() => ErrorScreen} options={{ animation: 'none' }} />
      <Stack.Screen
        name="ConciergeChatScreen"
        getComponent={() => ConciergeChatScreen}
        options={chatScreenOptions}
      />
      <Stack.Screen name="EventSectionScreen" getComponent={() => EventSectionScreen} />
      <Stack.Screen name="AllVibesScreen" getComponent={() => AllVibesScreen} />
      <Stack.Screen name="VibeListScreen" getComponent={() => VibeListScreen} />
      <Stack.Group
        screenOptions={{ presentation: 'fullScreenModal' }}
        // Not `ModalArea` itself: the navigator calls it as a function.
        screenLayout={({ children }) => <ModalArea>{children}</ModalArea>}
      >
        <Stack.Screen name="FilterModalNavigator" getComponent={() => FilterModalNavigator} />
        <Stack.Screen name="AnnouncementScreen" getComponent={() => AnnouncementScreen} />
        <Stack.Screen name="LocationScreen" getComponent={() => LocationScreen} />
        <Stack.Screen
          name="ReportAdScreen"
          getComponent={() => ReportAdScreen}
          options={{ presentation: 'modal' }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
