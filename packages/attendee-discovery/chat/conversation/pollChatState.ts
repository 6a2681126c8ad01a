import { asRecord, asText, pause } from 'attendee-common';
import { type ChatStateResponse, isTerminalCondition } from '../service/ChatItem';
import type { SearchMobileBFFClient } from '../service/SearchMobileBFFClient';

interface PollResult {
  /** The last one received. */
  cursor: string;
  /** Everything that was handed on. */
  payload: unknown[];
  stoppedOnTerminal: boolean;
  /** The service had nothing new for too long. */
  stoppedOnTimeout: boolean;
}

interface Limits {
  /** Reads since the last new cursor. */
  maxAttempts?: number;
  delayMs?: number;
  /** Checked before each read; false ends the reading. */
  mayContinue?: () => boolean;
}

/** In all. Otherwise a service that keeps moving the cursor would be read for ever, even after the chat was closed. */
const MAX_READS = 300;

/** Reads an answer as the service works on it. Items after the one that ends the answer are dropped. */
export async function pollChatState(
  client: Pick<SearchMobileBFFClient, 'getChatState'>,
  chatId: string,
  firstCursor: string,
  onItems: (items: unknown[]) => void,
  { maxAttempts = 30, delayMs = 1000, mayContinue = () => true }: Limits = {},
): Promise<PollResult> {
  const payload: unknown[] = [];
  let cursor = firstCursor;
  let attempts = 0;
  let reads = 0;
  const hasLimitLeft = () => attempts < maxAttempts && reads < MAX_READS;
  while (hasLimitLeft() && mayContinue()) {
    reads += 1;
    const state = asRecord<ChatStateResponse>(await client.getChatState(chatId, cursor));
    const next = asText(state?.cursor);
    if (next && next !== cursor) {
      cursor = next;
      attempts = 0;
    }
    const { items, isComplete } = untilTerminal(state?.payload);
    if (items.length > 0) {
      payload.push(...items);
      onItems(items);
    }
    if (isComplete) return { cursor, payload, stoppedOnTerminal: true, stoppedOnTimeout: false };
    attempts += 1;
    if (hasLimitLeft()) await pause(delayMs);
  }
  return { cursor, payload, stoppedOnTerminal: false, stoppedOnTimeout: !hasLimitLeft() };
}

function untilTerminal(payload: unknown) {
  const items = Array.isArray(payload) ? payload : [];
  const end = items.findIndex(isTerminalCondition);
  return end < 0 ? { items, isComplete: false } : { items: items.slice(0, end + 1), isComplete: true };
}
