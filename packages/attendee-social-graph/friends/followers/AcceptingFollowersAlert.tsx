/*
 * Explains to the user what followers can see, until they close the alert for good. The answer is
 * stored on the device and mirrored in the query cache, which the alert and the list of followers
 * both read.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { fireAndForget, useT } from 'attendee-common';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { InlineAlert } from '../../feedAlerts/InlineAlert';
import { listStyles } from '../list/listStyles';

export function AcceptingFollowersAlert() {
  const t = useT();
  const client = useQueryClient();
  const { isHidden } = useAcceptingFollowersAlert();

  function hide() {
    fireAndForget('Error hiding the followers alert', () =>
      StorageContext.put(ContextKey.AcceptingFollowersAlertHidden, 'true'),
    );
    // Closes the alert at once, without waiting for storage, and for whatever else reads this
    // query.
    client.setQueryData(QUERY_KEY, true);
  }

  if (isHidden) return null;
  return (
    <InlineAlert
      title={t('Accepting followers')}
      description={t('Your followers will see your profile and upcoming events, including dates and venues')}
      onCloseHandler={hide}
      style={listStyles.alert}
    />
  );
}

/** Whether the user has closed the alert. The list of followers waits for it, or the alert would push the rows down. */
export function useAcceptingFollowersAlert() {
  // Hidden until storage has answered, so a closed alert never flashes. A failed read isn't
  // repeated: it ends the pending state with no data, which means hidden and known, and the list
  // can appear.
  const { data: isHidden = true, isPending } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: async () => (await StorageContext.get(ContextKey.AcceptingFollowersAlertHidden)) === 'true',
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  return { isHidden, isKnown: !isPending };
}

const QUERY_KEY = ['acceptingFollowersAlertHidden'];
