/*
 * Shows the common error screen for a guide or profile that failed to load. The route's parameters
 * hold those of the failed screen, so a retry can open it again as it was.
 */
import {
  ErrorScreen as CommonErrorScreen,
  useCloseScreen,
  useGoBackOrClose,
  useRetryOnReturn,
} from 'attendee-common';
import type { GuidesScreenProps } from './GuidesRoutes';
import { Mode, StatusBarSettings } from './guide/StatusBarSettings';

export function ErrorScreen({ route, navigation }: GuidesScreenProps<'Error'>) {
  const closeScreen = useCloseScreen();
  const goBack = useGoBackOrClose();
  const { guide, profile } = route.params;

  // Replaces this screen instead of pushing a new one, so going back doesn't lead to the error.
  // The transition is turned off, so the new screen takes its place without sliding in.
  function retry() {
    if (profile) navigation.replace('Profile', { ...profile, disableAnimation: true });
    if (guide) navigation.replace('Guide', { ...guide, disableAnimation: true });
  }

  // The host may have opened another guide on top.
  useRetryOnReturn(true, () => navigation.isFocused() && retry());

  return (
    <>
      <StatusBarSettings mode={Mode.Light} />
      {/* A guide's own back button closes the root, too. */}
      <CommonErrorScreen
        route={{ params: { retry, back: guide ? closeScreen : goBack } }}
        navigation={navigation}
      />
    </>
  );
}
