import { ErrorScreen as CommonErrorScreen } from 'attendee-common';
import type { GuidesScreenProps } from './GuidesRoutes';
import { Mode, StatusBarSettings } from './guide/StatusBarSettings';

export function ErrorScreen({ route, navigation }: GuidesScreenProps<'Error'>) {
  return (
    <>
      {/* The guide stays mounted below, and its white status bar can't be read on this page. */}
      <StatusBarSettings mode={Mode.Light} />
      <CommonErrorScreen route={route} navigation={navigation} />
    </>
  );
}
