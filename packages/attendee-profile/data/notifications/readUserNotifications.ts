/*
 * Turns an unchecked platform response into notifications that the rest of the code can rely on.
 * Id, status and date are required, while other fields fall back to an empty text, null or
 * undefined. The list and the account badge both read their responses through here, so they judge
 * the same records.
 */
import {
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  readDate,
  readEach,
  required,
  type Unchecked,
} from 'attendee-common';
import type { RelatedUserUiModel, UserNotification } from './UserNotification';

/** The notifications of a response of the platform, in its order. One that it holds twice counts once. */
export function readUserNotifications(response: unknown): UserNotification[] {
  const notifications = asRecord(response)?.notifications;
  // A response without a list is an error. Treating it as empty would tell the user that there are
  // no notifications.
  if (!Array.isArray(notifications)) throw new Error('No notifications in received data');
  const ids = new Set<string>();
  return readEach(notifications, 'notifications', readNotification).filter(({ messageId }) => {
    // Compared as text, so 7 and '7' are the same notification. The first one is kept, with its id
    // in its original type.
    const id = String(messageId);
    return !ids.has(id) && ids.add(id);
  });
}

function readNotification(value: unknown): UserNotification {
  const record = asRecord(value) ?? {};
  return {
    messageId: required(asText(record.message_id) || asNumber(record.message_id), 'message_id'),
    messageStatus: required(asText(record.message_status), 'message_status'),
    created: required(readDate(asText(record.created)), 'created'),
    channelId: asTextOrDigits(record.channel_id),
    title: asText(record.title) ?? '',
    body: asText(record.body) ?? '',
    url: asText(record.url),
    imageUrl: imageUrlOf(record) ?? null,
    relatedUser: readRelatedUser(asRecord(record.extra_data)?.related_user),
  };
}

function readRelatedUser(value: unknown): RelatedUserUiModel | undefined {
  const record = asRecord(value) ?? {};
  const fullName = asText(record.full_name);
  // Without a name there is no related user, even if a picture was sent.
  return fullName ? toRelatedUserUiModel(fullName, imageUrlOf(record)) : undefined;
}

/** Everything after the first word counts as the last name. */
function toRelatedUserUiModel(fullName: string, image: string | undefined): RelatedUserUiModel {
  // 'Ana María de la Cruz' splits into 'Ana' and 'María de la Cruz'. A single word doesn't match,
  // so the full name, untrimmed, becomes the first name.
  const [, firstName, lastName] = /^(\S+)\s+(.+)$/s.exec(fullName.trim()) ?? [];
  return { firstName: firstName ?? fullName, lastName: lastName ?? '', image };
}

const imageUrlOf = ({ image }: Unchecked<{ image: unknown }>) => asText(asRecord(image)?.url);
