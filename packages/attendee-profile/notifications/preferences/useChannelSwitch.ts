import { AccountChangedError, confirmWrite, useAccountMutation, useSession } from 'attendee-common';
import { useRef, useState } from 'react';
import { Alert } from 'react-native';
import {
  getNotificationChannels,
  type NotificationChannel,
} from '../../data/notificationPreferences/getNotificationChannels';
import { updateNotificationChannelsState } from '../../data/notificationPreferences/updateNotificationChannelsState';
import { CHANNELS_KEY } from '../../data/notificationPreferences/useGetNotificationPreferencesData';
import { trackNotificationTypeToggled } from './preferencesAnalytics';

/** Switches at once, saves in the background, and returns to the last saved position when that fails. */
export function useChannelSwitch({ id, title, isActive }: NotificationChannel) {
  // Not the state of the mutation, which follows a moment later: a native switch would jump back until then.
  const [isOn, setIsOn] = useState(isActive);
  const saved = useRef(isActive);
  const session = useSession();
  const { mutate } = useAccountMutation({
    mutationKey: [...CHANNELS_KEY, session],
    mutationFn: (activate: boolean) => save({ id, activate }),
    // A switch saves one change after the other, so that the last one also wins on the platform.
    scope: { id: `notification channel ${id} in session ${session}` },
    // A refresh that is under way would bring the former position back.
    onMutate: (_activate, { client }) => client.cancelQueries({ queryKey: CHANNELS_KEY }),
    onSuccess: (_response, activate) => {
      saved.current = activate;
    },
    onError: error => {
      if (!(error instanceof AccountChangedError)) Alert.alert('Something go wrong. Please try later');
    },
  });

  function toggle(activate: boolean) {
    trackNotificationTypeToggled(title, activate);
    setIsOn(activate);
    // Called for the latest change only.
    mutate(activate, { onError: () => setIsOn(saved.current) });
  }

  return { isOn, toggle };
}

const save = (change: { id: NotificationChannel['id']; activate: boolean }) =>
  confirmWrite(
    () => updateNotificationChannelsState([change]),
    async () => {
      const channels = await getNotificationChannels();
      return channels.find(({ id }) => id === change.id)?.isActive === change.activate;
    },
  );
