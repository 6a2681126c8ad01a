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
import { transitionListeners } from './stackTransitions';

const Stack = createNativeStackNavigator<DiscoveryRoutes>();
const FULL_SCREEN_MODAL = { presentation: 'fullScreenModal' } as const;

/** `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown. */
export function DiscoveryStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenListeners={transitionListeners}>
      <Stack.Screen name="HomeScreen" getComponent={() => HomeScreen} />
      <Stack.Screen
        name="FilterModalNavigator"
        getComponent={() => FilterModalNavigator}
        options={FULL_SCREEN_MODAL}
      />
      <Stack.Screen name="ErrorScreen" getComponent={() => ErrorScreen} options={{ animation: 'none' }} />
      <Stack.Screen
        name="ConciergeChatScreen"
        getComponent={() => ConciergeChatScreen}
        options={chatScreenOptions}
      />
      <Stack.Screen
        name="ReportAdScreen"
        getComponent={() => ReportAdScreen}
        options={{ presentation: 'modal' }}
      />
      <Stack.Screen name="EventSectionScreen" getComponent={() => EventSectionScreen} />
      <Stack.Screen name="AllVibesScreen" getComponent={() => AllVibesScreen} />
      <Stack.Screen name="VibeListScreen" getComponent={() => VibeListScreen} />
      <Stack.Screen
        name="AnnouncementScreen"
        getComponent={() => AnnouncementScreen}
        options={FULL_SCREEN_MODAL}
      />
      <Stack.Screen name="LocationScreen" getComponent={() => LocationScreen} options={FULL_SCREEN_MODAL} />
    </Stack.Navigator>
  );
}
