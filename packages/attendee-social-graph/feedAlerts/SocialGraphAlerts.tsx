import { useSession } from 'attendee-common';
import { useState } from 'react';
import { NewFollowerAlert, type NewFollowerAlertProps } from './NewFollowerAlert';
import { getLastSyncBanner, SyncingContactsAlert } from './SyncingContactsAlert';
import { useNewFollowers } from './useNewFollowers';

/** The feed's one banner slot: the contact sync has it until it has nothing to show, then new followers do. */
export function SocialGraphAlerts(props: NewFollowerAlertProps) {
  return <Slot key={useSession()} {...props} />;
}

function Slot({ style, whenLate }: NewFollowerAlertProps) {
  // Undefined until the sync's alert has read its state. New followers may show meanwhile.
  const [showsSync, setShowsSync] = useState(() => (getLastSyncBanner() ? true : undefined));
  // Loaded now, so that new followers take the place of the sync's alert as soon as it is closed.
  useNewFollowers();

  return (
    <>
      {showsSync !== false && <SyncingContactsAlert style={style} onVisibilityChange={setShowsSync} />}
      {!showsSync && <NewFollowerAlert style={style} whenLate={whenLate} />}
    </>
  );
}
