import { TopNavBar, useT } from 'attendee-common';

export function SavedTitle() {
  const t = useT();
  return <TopNavBar title={t('Saved')} />;
}
