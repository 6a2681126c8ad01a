/*
 * Decides whether a guide or event has the parts that the readers require, and logs a warning with
 * the whole value if not. The readers then drop the value, so a stricter check here makes data
 * disappear without an error.
 */
import { asRecord, asText, asTextOrDigits } from 'attendee-common';
import { GuidesLogger } from '../../telemetry/GuidesLogger';
import type { Guide, GuideEvent } from './Guide';

export function guideIsValid(value: unknown): boolean {
  const guide = asRecord<Guide>(value);
  // followerCount is compared with null because 0 is a valid count and would fail a test for
  // truth.
  const isValid = Boolean(
    asTextOrDigits(guide?.guideId) &&
      asText(guide?.name) &&
      (guide?.followerCount ?? null) !== null &&
      asText(asRecord(guide?.owner)?.displayName) &&
      asText(asRecord(guide?.coverImage)?.mediaUrl),
  );
  if (!isValid) GuidesLogger.warn(`Invalid Guide Found: ${indentedJson(value)}`);
  return isValid;
}

export function guideEventIsValid(value: unknown): boolean {
  const event = asRecord<GuideEvent>(value);
  const isValid = Boolean(
    asTextOrDigits(event?.eventId) &&
      asText(event?.name) &&
      asText(asRecord(event?.coverMedia)?.mediaUrl) &&
      asRecord(event?.location) &&
      asRecord(event?.ticketPricing) &&
      asRecord(event?.startDateTime),
  );
  if (!isValid) GuidesLogger.warn(`Invalid Event Found: ${indentedJson(value)}`);
  return isValid;
}

export const indentedJson = (value: unknown) => JSON.stringify(value, null, 2);
