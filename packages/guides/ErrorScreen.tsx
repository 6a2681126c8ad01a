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

  function retry() {
    if (profile) navigation.replace('Profile', { ...profile, disableAnimation: true });
    if (guide)
      navigation.reset({ routes: [{ name: 'Guide', params: { ...guide, disableAnimation: true } }] });
  }

  // The host may have opened another guide on top.
  useRetryOnReturn(true, () => navigation.isFocused() && retry());

  return (
    <>
      {/* The guide stays mounted below, and its white status bar can't be read on this page. */}
      <StatusBarSettings mode={Mode.Light} />
      {/* What lies below a guide's error is the guide that failed. */}
      <CommonErrorScreen
        route={{ params: { retry, back: guide ? closeScreen : goBack } }}
        navigation={navigation}
      />
    </>
  );
}
