import { useSession } from 'attendee-common';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { NewFollowerAlert } from './NewFollowerAlert';
import { getLastSyncBanner, SyncingContactsAlert } from './SyncingContactsAlert';
import { useNewFollowers } from './useNewFollowers';

interface SocialGraphAlertsProps {
  style?: StyleProp<ViewStyle>;
  /** Says when new followers may show whose count comes after the feed. Pass a function that keeps its identity. */
  whenLate?: (show: () => void) => void;
}

/** The feed's one banner slot: the contact sync has it until it has nothing to show, then new followers do. */
export function SocialGraphAlerts(props: SocialGraphAlertsProps) {
  return <Slot key={useSession()} {...props} />;
}

function Slot({ style, whenLate }: SocialGraphAlertsProps) {
  // Undefined until the sync's alert knows. New followers may stand there meanwhile.
  const [showsSync, setShowsSync] = useState(() => (getLastSyncBanner() ? true : undefined));
  // Known by the time the sync's alert is closed, new followers take its place at once.
  useNewFollowers();

  return (
    <>
      {showsSync !== false && <SyncingContactsAlert style={style} onVisibilityChange={setShowsSync} />}
      {!showsSync && <NewFollowerAlert style={style} whenLate={whenLate} />}
    </>
  );
}
