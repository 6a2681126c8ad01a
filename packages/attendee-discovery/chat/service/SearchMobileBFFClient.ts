import {
  fetchJson,
  JSON_CONTENT_TYPE,
  Logger,
  pathSegment,
  type QueryParams,
  withQuery,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import type { ChatRequest, CreateChatRequest } from './ChatItem';
import { SearchMobileBFFError } from './SearchMobileBFFError';

interface Options {
  baseUrl: string;
  /** Without it the requests are a guest's. */
  token?: string | null;
  deviceId: string;
}

const CHAT_PATH = '/search-mobile-bff/chat';

/** The search service in natural language, for one visit of the chat. */
export class SearchMobileBFFClient {
  private readonly baseUrl: string;
  private readonly token: string;
  private readonly deviceId: string;

  constructor({ baseUrl, token, deviceId }: Options) {
    this.baseUrl = baseUrl.replace(/\/$/, '');
    this.token = token || settings.guestAccessToken;
    this.deviceId = deviceId;
  }

  // The logs leave out device id, chat id and message: guests share one token, so the ids protect their chats.

  createChat(request: CreateChatRequest): Promise<unknown> {
    Logger.log('Creating chat with request:', request);
    return this.request('POST', CHAT_PATH, { ...request, deviceId: this.deviceId });
  }

  sendChatRequest(chatId: string, request: ChatRequest): Promise<unknown> {
    Logger.log('Sending chat request:', request.requestType);
    return this.request('POST', chatPath(chatId), { ...request, deviceId: this.deviceId });
  }

  getChatState(chatId: string, cursor: string): Promise<unknown> {
    return this.request('GET', chatPath(chatId), undefined, { cursor, deviceId: this.deviceId });
  }

  /** Resolves to JSON data, or to the text of a response that is not JSON. */
  async request(method: string, path: string, body?: object, query: QueryParams = {}): Promise<unknown> {
    try {
      return await fetchJson(withQuery(this.baseUrl + path, query), {
        method,
        token: this.token,
        headers: JSON_CONTENT_TYPE,
        body,
        acceptsText: true,
        // Nobody sees a second chat, but a second question would be answered.
        isRead: method === 'GET' || path === CHAT_PATH,
        // A question gets no more than 15 seconds, so a longer wait for the rest would be of no use.
        hasFallback: true,
      });
    } catch (error) {
      throw SearchMobileBFFError.from(error);
    }
  }
}

const chatPath = (chatId: string) => `${CHAT_PATH}/${pathSegment(chatId)}`;
