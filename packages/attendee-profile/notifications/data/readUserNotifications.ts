/*
 * Turns an untyped response into typed notifications. Each record is read field by field: one
 * without a usable id or creation date is logged and yields undefined, while other fields fall
 * back to a default or stay undefined. A response without a list throws, so that it can't pass for
 * an empty one.
 */
import { asList, asNumber, asRecord, asText, asTextOrDigits, Logger, readDate } from 'attendee-common';
import type { RelatedUserUiModel, UserNotification } from './UserNotification';

/** The notifications of a response of the platform, in its order. */
export function readUserNotifications(response: unknown): UserNotification[] {
  const notifications = asList(asRecord(response)?.notifications, readNotification);
  if (!notifications) throw new Error('No notifications in received data');
  return notifications;
}

function readNotification(value: unknown): UserNotification | undefined {
  const record = asRecord(value);
  // A text id stays text and a numeric one stays a number. The check below compares with
  // undefined, so that an id of 0 is not refused for being falsy.
  const messageId = asText(record?.message_id) ?? asNumber(record?.message_id);
  const created = readDate(asText(record?.created));
  if (!record || messageId === undefined || !created) {
    Logger.log('Notifications', 'A notification could not be read:', messageId);
    return undefined;
  }
  return {
    messageId,
    created,
    messageStatus: asText(record.message_status) ?? '',
    channelId: asTextOrDigits(record.channel_id),
    title: asText(record.title) ?? '',
    body: asText(record.body) ?? '',
    url: asText(record.url),
    imageUrl: imageUrlOf(record) ?? null,
    relatedUser: readRelatedUser(asRecord(record.extra_data)?.related_user),
  };
}

const imageUrlOf = (record: Record<string, unknown>) => asText(asRecord(record.image)?.url);

/**
 * Without a full name there is no related user at all, even if a picture was sent.
 */
function readRelatedUser(value: unknown): RelatedUserUiModel | undefined {
  const record = asRecord(value);
  const fullName = asText(record?.full_name);
  return record && fullName ? toRelatedUserUiModel(fullName, imageUrlOf(record)) : undefined;
}

/** Everything after the first word counts as the last name. */
export function toRelatedUserUiModel(fullName: string, image?: string): RelatedUserUiModel {
  // "A B C" gives "A" and "B C". A single word doesn't match, so the full text becomes the first
  // name and the last name is empty.
  const [, firstName, lastName] = /^(\S+)\s+(.+)$/s.exec(fullName.trim()) ?? [];
  return { firstName: firstName ?? fullName, lastName: lastName ?? '', image };
}
