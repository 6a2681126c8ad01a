import { useRoute } from '@react-navigation/native';
import { DevViewTracingProvider, ScrollShadow, useViewFocusEffect } from 'attendee-common';
import { Box, ScrollView } from 'pellucine';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UserMenuList } from '../accountTab/menu/UserMenuList';
import { ROUTES } from '../Routes';
import { runAgainOnReturn } from '../runAgainOnReturn';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { GuestProfileHeader } from './GuestProfileHeader';

/** What a guest sees on every route of the account. */
export const GuestProfile = () => (
  <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiGuestProfile}>
    <GuestProfileContent />
  </DevViewTracingProvider>
);

function GuestProfileContent() {
  const insets = useSafeAreaInsets();
  // On the other routes the stack's header keeps clear of the status bar.
  const paddingTop = useRoute().name === ROUTES.userProfile ? insets.top : 0;
  const [headerBottom, setHeaderBottom] = useState(0);
  const [isScrolled, setIsScrolled] = useState(false);
  // At large type the header can fill the screen, and the menu would be out of reach below it.
  const isHeaderScrolled = useWindowDimensions().fontScale > 1;

  useStopTti();
  useViewFocusEffect(trackView);

  const header = (
    <GuestProfileHeader
      onLayout={({ nativeEvent: { layout } }) => setHeaderBottom(layout.y + layout.height)}
    />
  );
  return (
    <Box flex={1} bg="$bgLightBase" pt={paddingTop}>
      {!isHeaderScrolled && header}
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      >
        {isHeaderScrolled && header}
        <UserMenuList logged={false} />
      </ScrollView>
      <ScrollShadow isShown={isScrolled} top={isHeaderScrolled ? paddingTop : headerBottom} />
    </Box>
  );
}

function trackView() {
  trackScreenView({ screen: HEAP_SCREENS.MY_PROFILE, customDimensions: { logged: 'false' } });
  return runAgainOnReturn;
}
