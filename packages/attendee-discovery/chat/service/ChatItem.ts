import { asRecord } from 'attendee-common';

/** The body that creates a chat. */
export interface CreateChatRequest {
  name: string;
  description: string;
  /** IANA name. */
  timeZone: string;
  locale: string;
  /** Slug or name of the place; empty for none. */
  location: string;
}

export interface ChatRequest {
  requestType: 'freeform_message';
  message: string;
}

/** What the service answers with; `requestType` tells the kinds apart. Its fields still have to be checked. */
export interface ChatItem {
  requestType: string;
  role?: string;
  message?: string;
  summary?: string;
  intent?: string;
  results?: unknown[];
  /** In milliseconds. */
  timestamp?: number;
  /** Of a pending answer: where to read on. */
  cursor?: string;
  payload?: unknown[];
}

export interface ChatStateResponse {
  /** The position after the items of this response. */
  cursor?: string;
  /** The items since the cursor that was sent. */
  payload?: unknown[];
}

/** Whether the item ends the answer. */
export function isTerminalCondition(item: unknown): boolean {
  const { requestType, role } = asRecord<ChatItem>(item) ?? {};
  switch (requestType) {
    case 'search_results':
    case 'simple_search_results':
    case 'search_result_refinement':
    case 'error_response':
      return true;
    case 'simple_message':
      return Boolean(role) && role !== 'status';
    default:
      return false;
  }
}

/** Whether the answer has to be read on from the reply's cursor. */
export function isPollingResponse(reply: unknown): reply is { cursor: string } {
  const { requestType, cursor } = asRecord<ChatItem>(reply) ?? {};
  return requestType === 'status_result' && typeof cursor === 'string' && cursor !== '';
}
