import { TopNavBar, useT } from 'attendee-common';

/** Keeps its place while it isn't shown. */
export function SavedTitle({ isShown }: { isShown?: boolean }) {
  const t = useT();
  return <TopNavBar title={t('Saved')} showTitle={isShown} />;
}
