import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Logger, useViewFocusEffect } from 'attendee-common';
import { useCallback, useState } from 'react';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { AnnouncementClient } from './AnnouncementClient';

/**
 * Returns a function that asks the host whether the announcement is due. It opens once nothing covers Discover: to show
 * it, iOS would first close what the host presents there, such as the onboarding.
 */
export function useAnnouncement(isAuthenticated: boolean | undefined) {
  const navigation = useNavigation<NativeStackNavigationProp<DiscoveryRoutes>>();
  const [isDue, setIsDue] = useState(false);

  useViewFocusEffect(
    useCallback(() => {
      if (!isDue) return;
      setIsDue(false);
      navigation.navigate('AnnouncementScreen', { isAuthenticated: isAuthenticated === true });
    }, [isDue, isAuthenticated, navigation]),
  );

  return () => {
    AnnouncementClient.canShowAnnouncement().then(setIsDue, error =>
      Logger.log('[HomeScreen] Announcement check failed', error),
    );
  };
}
