/*
 * Turns one unchecked item of the service into a chat message. A status result is unwrapped to its
 * first payload item and goes through the same function again; any other item gets its content by
 * request type, and then its own timestamp if it has one.
 */
import { asList, asNumber, asRecord, asText, type Unchecked } from 'attendee-common';
import type { ChatItem } from '../service/ChatItem';
import { type ChatMessage, createMessage, type EventsContent, MessageType } from './ChatMessage';
import { mapEventResultToEvent } from './mapEventResultToEvent';

/** Undefined for an item that shows nothing or can't be read. */
export function convertBffResponseToMessage(value: unknown, id: string): ChatMessage | undefined {
  const item = asRecord<ChatItem>(value);
  if (item?.requestType === 'status_result') {
    // An empty payload passes undefined on, which ends as no message.
    return Array.isArray(item.payload) ? convertBffResponseToMessage(item.payload[0], id) : undefined;
  }
  const message = item && toMessage(item, id);
  // createMessage has already set the current time, which stays if the item brings no readable
  // one.
  return message && { ...message, timestamp: asNumber(item.timestamp) ?? message.timestamp };
}

function toMessage(item: Unchecked<ChatItem>, id: string): ChatMessage | undefined {
  const textFrom = (from: ChatMessage['from'], text: string | undefined) =>
    text === undefined ? undefined : createMessage(from, { type: MessageType.TEXT, text }, id);
  const message = asText(item.message);

  switch (item.requestType) {
    case 'simple_message':
      // Without a readable text there is no message, whereas a status below still shows as
      // loading, just without a title.
      if (item.role !== 'status') return textFrom(item.role === 'user' ? 'user' : 'bot', message);
      return createMessage('bot', { type: MessageType.LOADING, title: message }, id);
    case 'simple_search_results':
      return createMessage('bot', toEvents(item.results), id);
    case 'search_results':
    case 'search_result_refinement':
      return createMessage('bot', { ...toEvents(item.results), heading: asText(item.summary) }, id);
    case 'error_response':
      // An empty message gets the fallback too, which ?? would let through as an empty bubble.
      return textFrom('bot', message || 'An error occurred');
    case 'detected_intent':
      return textFrom('bot', asText(item.intent) ?? 'Intent detected');
    default:
      return undefined;
  }
}

function toEvents(results: unknown): EventsContent {
  // The same array serves as events and allEvents, so neither may be changed in place.
  const events = asList(results, mapEventResultToEvent) ?? [];
  return { type: MessageType.EVENTS, events, allEvents: events, total: events.length, expanded: false };
}
