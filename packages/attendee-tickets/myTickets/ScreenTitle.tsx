/*
 * Puts the translated title into the shared top navigation bar.
 */
import { TopNavBar, useT } from 'attendee-common';

export function ScreenTitle() {
  const t = useT();
  return <TopNavBar title={t('Tickets')} />;
}
