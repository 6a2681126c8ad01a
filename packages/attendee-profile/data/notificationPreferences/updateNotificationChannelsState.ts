/*
 * Saves the switches of one or more notification channels in a single request, traced by
 * telemetry. A failure is logged in `save` and thrown again, so that the trace and the caller
 * learn of it too.
 */
import { Logger, platformApi } from 'attendee-common';
import { Platform } from 'react-native';
import { IO_REQUEST_TRACES } from '../../notifications/telemetry/traces';
import { telemetry } from '../../telemetry/telemetry';
import { commSettingsPath } from './commSettingsPath';
import type { NotificationChannel } from './getNotificationChannels';

interface ChannelStateChange {
  id: NotificationChannel['id'];
  activate: boolean;
}

/**
 * These are the values for saving. Reading is wider: there 0 counts as on as well, but 0 is not
 * sent from here.
 */
const ON = 1;
const OFF = 2;

export const updateNotificationChannelsState = (changes: ChannelStateChange[]) =>
  telemetry.traceRequest(IO_REQUEST_TRACES.UPDATE_NOTIFICATION_CHANNEL_STATUS, () => save(changes), {
    error: error => ({ error }),
  });

async function save(changes: ChannelStateChange[]) {
  try {
    await platformApi.post(await commSettingsPath(), {
      source: Platform.OS === 'ios' ? 'ios-attendee' : 'android-attendee',
      preferences: changes.map(({ id, activate }) => ({
        channel_id: id,
        global_preference: activate ? ON : OFF,
      })),
    });
  } catch (error) {
    Logger.log('Error updating preferences: ', error);
    throw error;
  }
}
