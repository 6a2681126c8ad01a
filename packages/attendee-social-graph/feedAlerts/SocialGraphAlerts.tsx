import { useSession } from 'attendee-common';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isNewFollowerAlertShown, NewFollowerAlert } from './NewFollowerAlert';
import { SyncingContactsAlert } from './SyncingContactsAlert';
import { countNewFollowersAhead } from './useNewFollowers';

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
  const [showsSync, setShowsSync] = useState<boolean>();
  // The feed makes the slot anew when it has loaded. What stands there must not go away for the time of the check.
  const [isTaken, setIsTaken] = useState(isNewFollowerAlertShown);
  useEffect(() => countNewFollowersAhead(), []);
  const showsFollowers = showsSync === undefined ? isTaken : !showsSync;

  function followSync(isVisible: boolean) {
    setShowsSync(isVisible);
    if (isVisible) setIsTaken(true);
  }

  return (
    <>
      {showsSync !== false && <SyncingContactsAlert style={style} onVisibilityChange={followSync} />}
      {showsFollowers && <NewFollowerAlert style={style} whenLate={whenLate} isPlaceTaken={isTaken} />}
    </>
  );
}
