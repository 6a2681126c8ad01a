import { settings } from 'attendee-common/settings';
import type { Routes, ServiceRequest } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { eventResult } from './eventResult';
import { findForMessage } from './findForMessage';

interface Chat {
  id: string;
  token: string;
  deviceId: unknown;
  place: string;
  /** What the reads bring, one batch each. A cursor is the number of batches read. */
  batches: unknown[][];
}

const CHAT = '/search-mobile-bff/chat';

const simpleMessage = (role: string, message: string) => ({ requestType: 'simple_message', role, message });

/** The search service in natural language. It answers in two steps: a status note, and then the results. */
export class ChatService {
  /**
   * How the next questions are answered: "note" gives a status note in place of an answer, "silence" never
   * gets further than a pending one, "text" is no JSON, and "unknown" is of a kind that the app doesn't know.
   */
  manner: 'results' | 'note' | 'silence' | 'text' | 'unknown' = 'results';
  private readonly chats: Chat[] = [];

  readonly routes: Routes = {
    [`POST ${CHAT}`]: ({ token, user, data }) => {
      if (!token || (!user && token !== settings.guestAccessToken)) throw new ServiceError(401);
      if (data.locale !== 'en-us' || !data.deviceId) throw new ServiceError(400);
      const id = `chat/${this.chats.length + 1}`;
      this.chats.push({ id, token, deviceId: data.deviceId, place: String(data.location), batches: [] });
      return { chatId: id, name: data.name };
    },
    [`POST ${CHAT}/:id`]: request => {
      const { message, requestType } = request.data;
      if (requestType !== 'freeform_message' || !message) throw new ServiceError(400);
      return this.reply(this.find(request), String(message));
    },
    [`GET ${CHAT}/:id`]: request => {
      const { batches } = this.find(request);
      const position = Number(request.data.cursor);
      const payload = batches[position] ?? [];
      return { cursor: String(Math.min(position + 1, batches.length)), payload };
    },
  };

  private reply({ place, batches }: Chat, message: string) {
    const pending = { requestType: 'status_result', cursor: String(batches.length), payload: [] };
    switch (this.manner) {
      case 'note':
        return simpleMessage('status', 'Still thinking about it');
      case 'silence':
        return pending;
      case 'text':
        return new Response('Come back later', { headers: { 'content-type': 'text/plain' } });
      case 'unknown':
        return { requestType: 'mood_board', message };
      default:
        batches.push([simpleMessage('status', 'Looking through the listings')], [answerTo(message, place)]);
        return pending;
    }
  }

  /** A chat belongs to the token and the device that created it. */
  private find({ params, token, data }: ServiceRequest): Chat {
    const chat = this.chats.find(({ id }) => id === params.id);
    if (!chat) throw new ServiceError(404, 'No such chat');
    if (chat.token !== token || chat.deviceId !== data.deviceId) throw new ServiceError(403, 'Not your chat');
    return chat;
  }
}

function answerTo(message: string, place: string) {
  const events = findForMessage(message, place);
  if (events.length === 0) return simpleMessage('assistant', `I found nothing for "${message}".`);
  return {
    requestType: 'search_results',
    summary: `Here is what fits "${message}"`,
    results: events.map(eventResult),
    timestamp: Date.now(),
  };
}
