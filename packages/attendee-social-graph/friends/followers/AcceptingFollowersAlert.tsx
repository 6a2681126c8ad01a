import { fireAndForget, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { InlineAlert } from '../../feedAlerts/InlineAlert';
import { listStyles } from '../list/listStyles';

export function AcceptingFollowersAlert() {
  const t = useT();
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    fireAndForget('Error reading whether the followers alert is hidden', async () =>
      setIsShown((await StorageContext.get(ContextKey.AcceptingFollowersAlertHidden)) !== 'true'),
    );
  }, []);

  function hide() {
    fireAndForget('Error hiding the followers alert', () =>
      StorageContext.put(ContextKey.AcceptingFollowersAlertHidden, 'true'),
    );
    setIsShown(false);
  }

  if (!isShown) return null;
  return (
    <InlineAlert
      title={t('Accepting followers')}
      description={t('Your followers will see your profile and upcoming events, including dates and venues')}
      onCloseHandler={hide}
      style={listStyles.alert}
    />
  );
}
