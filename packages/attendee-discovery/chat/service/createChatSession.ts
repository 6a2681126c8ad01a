/*
 * Asks the service for a new chat with a fixed name and description, the phone's time zone and the
 * place, and returns the id that later requests carry in their path.
 */
import { asRecord, asText, phoneTimeZone, type QVLocation } from 'attendee-common';
import type { SearchMobileBFFClient } from './SearchMobileBFFClient';

/** Creates a chat and returns its id. */
export async function createChatSession(
  client: SearchMobileBFFClient,
  location: QVLocation | null,
): Promise<string> {
  const reply = await client.createChat({
    name: 'Event Search',
    description: 'Natural language event search session',
    timeZone: phoneTimeZone(),
    // The service understands no other.
    locale: 'en-us',
    location: formatLocationForBff(location),
  });
  // The reply is unchecked data and can even be plain text. An id that is missing, empty or not a
  // text fails here, not in a later request.
  const chatId = asText(asRecord(reply)?.chatId);
  if (!chatId) throw new Error('The service created a chat without an id');
  return chatId;
}

/**
 * A place with the slug 'ny--new-york' is sent as that slug; without a slug it is sent as its
 * name, and null gives an empty text.
 */
const formatLocationForBff = (location: QVLocation | null) => location?.location_slug ?? location?.name ?? '';
