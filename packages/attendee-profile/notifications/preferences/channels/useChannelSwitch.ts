import { AccountChangedError, accountQueryClient, useAccountMutation } from 'attendee-common';
import { Alert } from 'react-native';
import { trackNotificationTypeToggled } from '../preferencesAnalytics';
import type { NotificationChannel } from './getNotificationChannels';
import { updateNotificationChannelsState } from './updateNotificationChannelsState';
import { CHANNELS_QUERY_KEY } from './useGetNotificationPreferencesData';

/** Switches at once, saves in the background, and returns to the last saved position when that fails. */
export function useChannelSwitch({ id, title, isActive }: NotificationChannel) {
  const { mutate, isPending, variables } = useAccountMutation({
    mutationFn: (activate: boolean) => updateNotificationChannelsState([{ id, activate }]),
    // A switch saves one change after the other, so that the last one also wins on the platform.
    scope: { id: `notification channel ${id}` },
    onSuccess: (_response, activate) => setSavedState(id, activate),
    onError: error => {
      if (!(error instanceof AccountChangedError)) Alert.alert('Something go wrong. Please try later');
    },
  });

  function toggle(activate: boolean) {
    trackNotificationTypeToggled(title, activate);
    mutate(activate);
  }

  return { isOn: isPending ? variables : isActive, toggle };
}

const setSavedState = (id: NotificationChannel['id'], isActive: boolean) =>
  accountQueryClient.setQueryData<NotificationChannel[]>(CHANNELS_QUERY_KEY, channels =>
    channels?.map(channel => (channel.id === id ? { ...channel, isActive } : channel)),
  );
