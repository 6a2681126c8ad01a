import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ErrorScreen } from 'attendee-common';
import { useOnNavigateBackFromProfile } from './profile/useOnNavigateBackFromProfile';
import { type OrganizerProfileRoutes, ROUTES } from './Routes';

type Props = NativeStackScreenProps<OrganizerProfileRoutes, 'organizerProfileError'>;

/** Takes the place of a screen whose data can't be shown. Trying again leads to the profile. */
export function OrganizerProfileErrorView({ navigation, route }: Props) {
  const back = useOnNavigateBackFromProfile();

  function retry() {
    // A path that the host opens can hold anything under this name.
    const onRetry: unknown = route.params?.onRetry;
    if (typeof onRetry === 'function') onRetry();
    navigation.reset({ routes: [{ name: ROUTES.organizerProfile, params: { disableAnimation: true } }] });
  }

  return <ErrorScreen navigation={navigation} route={{ params: { ...route.params, back, retry } }} />;
}
