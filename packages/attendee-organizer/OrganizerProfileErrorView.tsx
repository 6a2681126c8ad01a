import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ErrorScreen, useRetryOnReturn } from 'attendee-common';
import { useOnNavigateBackFromProfile } from './profile/useOnNavigateBackFromProfile';
import { useCollections, useOrganizerInfo } from './provider/OrganizerProfileProvider';
import { type OrganizerProfileRoutes, ROUTES } from './Routes';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, 'organizerProfileError'>;

/** Takes the place of a screen whose data can't be shown. Trying again leads to the profile. */
export function OrganizerProfileErrorView({ navigation, route }: Props) {
  const back = useOnNavigateBackFromProfile();
  const { reloadOrganizer } = useOrganizerInfo();
  const { reloadCollections } = useCollections();

  function retry() {
    if (route.params?.onRetry === 'reloadCollections') reloadCollections();
    else reloadOrganizer();
    navigation.reset({ routes: [{ name: ROUTES.organizerProfile, params: { disableAnimation: true } }] });
  }

  // The host may have opened a collection on top.
  useRetryOnReturn(true, () => navigation.isFocused() && retry());

  return <ErrorScreen navigation={navigation} route={{ params: { back, retry } }} />;
}
