import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ErrorScreen } from 'attendee-common';
import { useOnNavigateBackFromProfile } from './profile/useOnNavigateBackFromProfile';
import { useCollections, useOrganizerInfo, useUpcomingEvents } from './provider/OrganizerProfileProvider';
import { type OrganizerProfileRoutes, ROUTES } from './Routes';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, 'organizerProfileError'>;

/** Takes the place of a screen whose data can't be shown. Trying again leads to the profile. */
export function OrganizerProfileErrorView({ navigation, route }: Props) {
  const back = useOnNavigateBackFromProfile();
  const { errorLoadingOrganizer, reloadOrganizer } = useOrganizerInfo();
  const { error: errorLoadingCollections, reloadCollections } = useCollections();
  const { error: errorLoadingEvents, reloadEvents } = useUpcomingEvents();
  const onRetry = route.params?.onRetry;

  function retry() {
    // Without a network everything has failed, whichever screen has led here.
    if (errorLoadingOrganizer || onRetry === 'reloadOrganizer') reloadOrganizer();
    if (errorLoadingCollections || onRetry === 'reloadCollections') reloadCollections();
    if (errorLoadingEvents) reloadEvents();
    navigation.reset({ routes: [{ name: ROUTES.organizerProfile, params: { disableAnimation: true } }] });
  }

  return <ErrorScreen navigation={navigation} route={{ params: { back, retry } }} />;
}
