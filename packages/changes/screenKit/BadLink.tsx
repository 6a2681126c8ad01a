import { useCloseScreen } from 'attendee-common';
import { ChangesSafeAreaView, ErrorScreen, NavigationBar } from './flowKit';

/** For a link that names no order. Back closes the root. */
export function BadLink() {
  const close = useCloseScreen();
  return (
    <ChangesSafeAreaView>
      <NavigationBar navigateTo={close} />
      <ErrorScreen error />
    </ChangesSafeAreaView>
  );
}
