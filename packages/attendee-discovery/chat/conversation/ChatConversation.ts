import { Logger, lookUpUserId, onUserLeft, type QVLocation, t } from 'attendee-common';
import { Store } from '../../data/Store';
import { isSamePlace } from '../../location/model/isSamePlace';
import { getErrorMessage } from '../../telemetry/getErrorMessage';
import { trackQuery, trackResults, trackViewAll } from '../chatAnalytics';
import type { ChatScroller } from '../messages/ChatScroller';
import { type PrefilledPrompt, PrefilledPromptType, prompts } from '../prompts/prompts';
import { isPollingResponse, isTerminalCondition } from '../service/ChatItem';
import { type Chat, openChat } from '../service/openChat';
import { SearchMobileBFFError } from '../service/SearchMobileBFFError';
import {
  CHUNK_SIZE,
  type ChatMessage,
  createMessage,
  type EventsContent,
  MessageType,
  uid,
} from './ChatMessage';
import { convertBffResponseToMessage } from './convertBffResponseToMessage';
import { pollChatState } from './pollChatState';

interface ConversationState {
  /** "busy" from a question to the end of its answer. A chat that couldn't be created stays "failed". */
  phase: 'starting' | 'failed' | 'ready' | 'busy';
  /** Oldest first. */
  messages: readonly ChatMessage[];
  hasSent: boolean;
}

interface Inputs {
  isAuthenticated: boolean;
  /** Where the user looks for events. */
  location: QVLocation | null;
  /** Sent as soon as the chat is ready, once for each type. */
  prompt: PrefilledPrompt | undefined;
}

interface Question {
  text: string;
  /** Its place among the messages. */
  index: number;
  /** Its user has left: it isn't sent any more, and its answer isn't shown. */
  isDropped: boolean;
}

const STARTING: ConversationState = { phase: 'starting', messages: [], hasSent: false };
const VIEW_ALL_DELAY_MS = 300;

/** Sends the user's questions to the search service and turns its answers into messages. */
export class ChatConversation extends Store<ConversationState> {
  private inputs: Inputs = { isAuthenticated: false, location: null, prompt: undefined };
  private chat: Chat | undefined;
  private latestOpening = 0;
  private sentPromptType: string | undefined;

  constructor(private readonly scroller: ChatScroller) {
    super(STARTING);
  }

  /** Creates the chat. Called again, it begins anew without the earlier messages. */
  open = async () => {
    const opening = ++this.latestOpening;
    this.setState(STARTING);
    try {
      const chat = await openChat(this.inputs.location);
      if (opening !== this.latestOpening) return;
      this.chat = chat;
      this.becomeReady();
    } catch (error) {
      if (opening !== this.latestOpening) return;
      Logger.error('Failed to initialize BFF search:', getErrorMessage(error));
      this.update({ phase: 'failed' });
      this.say("Sorry, we couldn't connect to the search service. Please try again later.");
    }
  };

  /** For the next user, in whose name no prompt of the former one may be sent. */
  startAfresh = () => {
    this.sentPromptType = this.inputs.prompt?.type;
    this.open();
  };

  /** Gives up a chat that is still being created. The answer to a question is read to its end. */
  close() {
    this.latestOpening++;
  }

  setInputs(inputs: Inputs) {
    this.inputs = inputs;
    this.sendDuePrompt();
  }

  /** Ignored unless the chat is ready. Resolves when the answer has ended. */
  handleSend = async (text: string) => {
    if (this.state.phase !== 'ready') return;
    const question: Question = { text, index: this.state.messages.length, isDropped: false };
    this.update({
      phase: 'busy',
      hasSent: true,
      messages: [
        ...this.state.messages,
        { ...createMessage('user', { type: MessageType.TEXT, text }), fadesIn: true },
        { ...createMessage('bot', { type: MessageType.LOADING }), fadesIn: true },
      ],
    });
    this.scroller.followMessage();
    if (!prompts.some(({ label }) => label === text)) trackQuery(text, this.inputs.isAuthenticated);

    // Not left to the screen: the answer is read to its end after the screen has closed.
    const stopFollowingAccount = onUserLeft(() => {
      question.isDropped = true;
    });
    const failure = await this.requestAnswer(question);
    stopFollowingAccount();
    if (question.isDropped) return;
    // Without a failure, the answer was a status note, or nothing that could be shown.
    if (failure || this.state.messages.some(isLoadingLine)) {
      this.say(failure ?? t(SOMETHING_WENT_WRONG));
      this.scroller.showFrom(question.index);
    }
    this.becomeReady();
  };

  /** Shows all events of a results message. */
  handleViewMore = (messageId: string) => {
    const { messages } = this.state;
    const content = messages.find(({ id }) => id === messageId)?.content;
    if (content?.type !== MessageType.EVENTS || content.allEvents.length === 0) {
      const message = createMessage('bot', { type: MessageType.TEXT, text: t("That's everything I found.") });
      this.update({ messages: [...messages, message] });
      return;
    }
    trackViewAll(newestQuestion(messages), this.inputs.isAuthenticated);
    this.updateResults(messageId, { expanded: 'loading' });
    setTimeout(
      () => this.updateResults(messageId, { events: content.allEvents, expanded: true }),
      VIEW_ALL_DELAY_MS,
    );
  };

  private becomeReady() {
    this.update({ phase: 'ready' });
    this.sendDuePrompt();
  }

  private sendDuePrompt() {
    const { prompt } = this.inputs;
    if (!prompt || prompt.type === PrefilledPromptType.ASK_A_QUESTION) return;
    if (prompt.type === this.sentPromptType || this.state.phase !== 'ready') return;
    this.sentPromptType = prompt.type;
    this.handleSend(prompt.label);
  }

  /** Resolves to the text for the user if no answer came. */
  private async requestAnswer(question: Question) {
    const { location } = this.inputs;
    const isStillThere = isSamePlace(this.chat?.location, location);
    try {
      const chat = (isStillThere && this.chat) || (await openChat(location));
      return await this.ask(question, chat).catch(async error => {
        // The token of yesterday's chat has expired, or the service has forgotten the chat.
        if (!(error instanceof SearchMobileBFFError && error.isRefusal)) throw error;
        const nextChat = await openChat(location);
        // The host can hand out the next user's token before it says that somebody else is here.
        await lookUpUserId();
        return this.ask(question, nextChat);
      });
    } catch (error) {
      Logger.error('Error sending request to BFF:', getErrorMessage(error));
      return error instanceof SearchMobileBFFError && error.isTimeout
        ? t('The request timed out. Please check your connection and try again.')
        : t(SOMETHING_WENT_WRONG);
    }
  }

  /** Resolves to the text for the user if the answer takes too long. */
  private async ask(question: Question, chat: Chat) {
    if (question.isDropped) return undefined;
    this.chat = chat;
    const { client, id } = chat;
    const reply = await client.sendChatRequest(id, {
      requestType: 'freeform_message',
      message: question.text,
    });
    if (!isPollingResponse(reply)) {
      if (!question.isDropped) this.deliver([reply], question);
      return undefined;
    }
    const deliverPart = (items: unknown[]) => {
      if (question.isDropped) return;
      this.deliver(items, question);
      if (!isTerminalCondition(items.at(-1))) this.keepLoadingLine();
    };
    const { stoppedOnTimeout } = await pollChatState(client, id, reply.cursor, deliverPart, {
      mayContinue: () => !question.isDropped,
    });
    return stoppedOnTimeout
      ? t('The search is taking longer than expected. Please try again or refine your search.')
      : undefined;
  }

  private deliver(items: readonly unknown[], question: Question) {
    let shownCount = 0;
    for (const item of items) {
      const message = convertBffResponseToMessage(item, `bff-${uid()}-${Date.now()}`);
      if (!message) continue;
      if (message.content.type === MessageType.EVENTS) this.showResults(message.content, question.text);
      else this.replaceLoadingLine(message);
      // The question, if this is the first of these items.
      if (!isLoadingLine(message)) this.scroller.showFrom(question.index + shownCount);
      shownCount += 1;
    }
  }

  private showResults({ heading, allEvents, total }: EventsContent, question: string) {
    trackResults(question, total, this.inputs.isAuthenticated);
    if (total === 0) {
      this.say(t("I couldn't find any events for that. Try asking in another way."));
      return;
    }
    this.replaceLoadingLine(
      createMessage('bot', {
        type: MessageType.EVENTS,
        heading: heading || t('Events you might enjoy'),
        events: allEvents.slice(0, CHUNK_SIZE),
        total,
        allEvents,
        expanded: false,
      }),
    );
  }

  /** A text can come before the rest of the answer, and must not look like its end. */
  private keepLoadingLine() {
    const { messages } = this.state;
    if (messages.some(isLoadingLine)) return;
    this.update({ messages: [...messages, createMessage('bot', { type: MessageType.LOADING })] });
  }

  private say(text: string) {
    this.replaceLoadingLine(createMessage('bot', { type: MessageType.TEXT, text }));
  }

  private replaceLoadingLine(message: ChatMessage) {
    const messages = this.state.messages.filter(each => !isLoadingLine(each));
    this.update({ messages: [...messages, message] });
  }

  private updateResults(messageId: string, changes: Partial<EventsContent>) {
    const messages = this.state.messages.map(message =>
      message.id === messageId && message.content.type === MessageType.EVENTS
        ? { ...message, content: { ...message.content, ...changes } }
        : message,
    );
    this.update({ messages });
  }
}

const SOMETHING_WENT_WRONG = 'Sorry, something went wrong. Please try again.';

const isLoadingLine = ({ content }: ChatMessage) => content.type === MessageType.LOADING;

function newestQuestion(messages: readonly ChatMessage[]): string {
  const questions = messages.flatMap(({ from, content }) =>
    from === 'user' && content.type === MessageType.TEXT ? content.text : [],
  );
  return questions.at(-1) ?? '';
}
