/*
 * Gives components a typed way to open the location screen, so that they need neither its route
 * name nor the navigator's types.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';

export function useLocationNavigation() {
  const navigation = useNavigation<NavigationProp<DiscoveryRoutes>>();
  return {
    navigateToLocationScreen: (params?: DiscoveryRoutes['LocationScreen']) =>
      navigation.navigate('LocationScreen', params),
  };
}
