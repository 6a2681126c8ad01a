import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';

export const MessageType = { TEXT: 'text', EVENTS: 'events', LOADING: 'loading' } as const;

export interface ChatMessage {
  /** Unique within the conversation. */
  id: string;
  from: 'user' | 'bot';
  /** In milliseconds. */
  timestamp: number;
  fadesIn?: boolean;
  content: MessageContent;
}

type MessageContent = TextContent | EventsContent | LoadingContent;

interface TextContent {
  type: typeof MessageType.TEXT;
  text: string;
}

export interface EventsContent {
  type: typeof MessageType.EVENTS;
  heading?: string;
  /** Those that are shown. */
  events: readonly DiscoveryEvent[];
  /** The number of results. */
  total: number;
  allEvents: readonly DiscoveryEvent[];
  expanded: false | 'loading' | true;
}

/** The assistant is working on an answer. */
interface LoadingContent {
  type: typeof MessageType.LOADING;
  /** What it is doing, if the service says so. */
  title?: string;
}

/** The number of results that show until the user asks for all. */
export const CHUNK_SIZE = 5;

export const createMessage = (
  from: ChatMessage['from'],
  content: MessageContent,
  id = uid(),
): ChatMessage => ({ id, from, timestamp: Date.now(), content });

export const uid = () => Math.random().toString(36).slice(2);
