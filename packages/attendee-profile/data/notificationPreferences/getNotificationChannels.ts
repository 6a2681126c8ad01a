import {
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  getTextLocale,
  Logger,
  platformApi,
  readEach,
  required,
} from 'attendee-common';
import { commSettingsPath } from './commSettingsPath';
import { getNotificationChannelType, type NotificationChannelType } from './getNotificationChannelType';

export interface NotificationChannel {
  /** In the type in which the platform sends it, because updates send it back. */
  id: string | number;
  title: string;
  isActive: boolean;
  type: NotificationChannelType;
}

/** The channels that the user can switch, in the platform's order. */
export async function getNotificationChannels(): Promise<NotificationChannel[]> {
  try {
    const locale = await getTextLocale();
    const response = await platformApi.get(await commSettingsPath(), { locale, source: 'app_rebranding' });
    const preferences = asRecord(response)?.preferences;
    if (!Array.isArray(preferences)) throw new Error('No preferences in received data');
    return readEach(preferences, 'preferences', readChannel).filter(channel => channel !== null);
  } catch (error) {
    Logger.log('Error fetching preferences: ', error);
    throw error;
  }
}

function readChannel(value: unknown): NotificationChannel | null {
  const record = asRecord(value) ?? {};
  const type = getNotificationChannelType(asText(record.channel_name) ?? '');
  if (type === undefined) return null;
  return {
    id: required(asText(record.channel_id) ?? asNumber(record.channel_id), 'channel_id'),
    title: asText(record.title) ?? '',
    isActive: ON.includes(asTextOrDigits(record.global_preference) ?? ''),
    type,
  };
}

/** 0 was never set, and counts as on. */
const ON = ['0', '1'];
