import { useSession } from 'attendee-common';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { NewFollowerAlert } from './NewFollowerAlert';
import { SyncingContactsAlert } from './SyncingContactsAlert';

interface SocialGraphAlertsProps {
  style?: StyleProp<ViewStyle>;
}

/** The feed's one banner slot: the contact sync has it until it has nothing to show, then new followers do. */
export function SocialGraphAlerts({ style }: SocialGraphAlertsProps) {
  return <Slot key={useSession()} style={style} />;
}

function Slot({ style }: SocialGraphAlertsProps) {
  const [showsSync, setShowsSync] = useState(true);
  return showsSync ? (
    <SyncingContactsAlert style={style} onVisibilityChange={setShowsSync} />
  ) : (
    <NewFollowerAlert style={style} />
  );
}
