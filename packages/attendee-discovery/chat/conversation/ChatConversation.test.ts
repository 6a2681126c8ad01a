import { LocationType } from 'attendee-common';
import { leaveApp, returnToApp, signIn, signOut } from 'attendee-common/testing';
import type { FlatListInstance } from 'react-native';
import { host } from 'simulator/host';
import { backend, listedEvents, people } from 'simulator/services';
import { trackedEvents } from '../../testing';
import { ChatScroller } from '../messages/ChatScroller';
import { PrefilledPromptType, prompts } from '../prompts/prompts';
import { SearchMobileBFFClient } from '../service/SearchMobileBFFClient';
import { SearchMobileBFFError } from '../service/SearchMobileBFFError';
import { ChatConversation } from './ChatConversation';

/**
 * Counting requests to this path finds both the creation of a chat and the questions posted below
 * it; with "/:id" added, only the questions.
 */
const CHAT = 'POST /search-mobile-bff/chat';
const WENT_WRONG = 'Sorry, something went wrong. Please try again.';
const [, , , weekend] = prompts;

const inputs = { isAuthenticated: false, location: null, prompt: undefined };

/**
 * Also lets pending promises run, so wait(0) is enough for replies that need no time.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** An open chat with a list that records where it is scrolled to. */
async function openConversation() {
  // The conversation and the list share this scroller, so the recorded scrolls are those the
  // conversation asked for.
  const scroller = new ChatScroller();
  const conversation = new ChatConversation(scroller);
  const scrolls: unknown[] = [];
  scroller.attach({
    // A getter, so that the scroller finds the messages of the moment it looks, not the empty list
    // from before the chat was opened.
    get props() {
      return { data: conversation.getState().messages };
    },
    scrollToEnd: () => scrolls.push('end'),
    scrollToIndex: ({ index }: { index: number }) => scrolls.push(index),
  } as unknown as FlatListInstance);
  // Not awaited: where a test makes the creation hang, the promise couldn't settle before the
  // clock is moved on.
  conversation.open();
  await wait(100);
  return { conversation, scroller, scrolls, shown: () => shownBy(conversation) };
}

/**
 * A loading line is put in brackets, with dots if it has no title. For results, the first number
 * counts the events shown now and the second all that were found.
 */
const shownBy = (conversation: ChatConversation) =>
  conversation.getState().messages.map(({ from, content }) => {
    if (content.type === 'loading') return `(${content.title ?? '...'})`;
    if (content.type === 'text') return `${from}: ${content.text}`;
    return `${content.heading}: ${content.events.length} of ${content.total}`;
  });

/** The service answers the next question with these items. */
function answerWith(reply: unknown, ...payloads: unknown[][]) {
  // Each value is used up by one call, after which the spy calls the real client again. So only
  // the next question gets this reply, and each payload serves one read in turn.
  jest.spyOn(SearchMobileBFFClient.prototype, 'sendChatRequest').mockResolvedValueOnce(reply);
  const read = jest.spyOn(SearchMobileBFFClient.prototype, 'getChatState');
  for (const payload of payloads) read.mockResolvedValueOnce({ payload });
}

/**
 * Names no total, so the number of results counts as the total: six results are shown as "5 of 6".
 */
const resultsOf = (count: number, summary = '') => ({
  requestType: 'search_results',
  summary,
  results: listedEvents.slice(0, count).map(({ id, title }) => ({ id, name: title })),
});

beforeEach(() => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(async () => {
  // Also removes replies that a test has queued but not used, which would otherwise answer a
  // question of the next test.
  jest.restoreAllMocks();
  // Nothing that this test has tracked may reach the next.
  await wait(11_000);
});

it('shows the question, the status note and then the results below the question', async () => {
  const { conversation, scrolls, shown } = await openConversation();
  conversation.handleSend('music');
  // Looked at without any waiting: the question and an empty loading line are added before the
  // first request is awaited.
  expect(shown()).toEqual(['user: music', '(...)']);
  await wait(0);
  expect(shown()).toEqual(['user: music', '(Looking through the listings)']);
  // Resolves at once because the phase is "busy", so the await doesn't wait for the first answer.
  await conversation.handleSend('ignored while busy');
  await wait(1300);
  expect(shown()).toEqual(['user: music', 'Here is what fits "music": 5 of 12']);
  // Sending scrolls to the end, and the results scroll to the question at index 0. The status note
  // in between only replaces the loading line and doesn't scroll.
  expect(scrolls).toEqual(['end', 0]);

  conversation.handleSend('music again');
  await wait(2000);
  // The second question comes after two messages, so it has index 2.
  expect(scrolls).toEqual(['end', 0, 'end', 2]);
});

it('brings the question to the top for a text as well, and shows that the answer goes on', async () => {
  const { conversation, scrolls, shown } = await openConversation();
  const text = { requestType: 'detected_intent', intent: 'You are looking for jazz.' };
  // The cursor makes the reply a polling one. The first read brings the text, which doesn't end
  // the answer, so a new loading line follows it until the second read brings results.
  answerWith({ requestType: 'status_result', cursor: '1' }, [text], [resultsOf(2)]);
  conversation.handleSend('jazz');
  await wait(500);
  expect(shown()).toEqual(['user: jazz', 'bot: You are looking for jazz.', '(...)']);
  expect(scrolls).toEqual(['end', 0]);
  await wait(1000);
  expect(shown().slice(2)).toEqual(['Events you might enjoy: 2 of 2']);
});

it('shows the answer to a user who has left the app meanwhile', async () => {
  const { conversation, shown } = await openConversation();
  conversation.handleSend('music');
  await wait(0);
  leaveApp();
  // Reads fail while the app is away, yet the answer must survive. With the app open, the same
  // fault ends in an apology, as the table of failures below shows.
  backend.faults.set('GET /search-mobile-bff', 'network');
  await wait(2000);
  backend.faults.clear();
  await returnToApp(60 * 60_000);
  await wait(3000);
  expect(shown().at(-1)).toBe('Here is what fits "music": 5 of 12');
});

it('waits 15 seconds for each read of an answer', async () => {
  const { conversation, shown } = await openConversation();
  // Only reads hang. The question itself still gets through, but the status note, which comes with
  // a read, doesn't, so the line stays without a title.
  backend.faults.set('GET /search-mobile-bff/chat', 'hang');
  conversation.handleSend('music');
  await wait(14_900);
  expect(shown()).toEqual(['user: music', '(...)']);
  await wait(100);
  expect(shown()).toEqual([
    'user: music',
    'bot: The request timed out. Please check your connection and try again.',
  ]);
});

it('waits 15 seconds for the chat', async () => {
  backend.faults.set(CHAT, 'hang');
  const { conversation } = await openConversation();
  // The helper has already waited 100 ms, which makes 15,000 in all.
  await wait(14_900);
  expect(conversation.getState().phase).toBe('failed');
});

it('says that nothing was found', async () => {
  const { conversation, shown } = await openConversation();
  // With a total of 0 the summary isn't used as a heading; a text takes the place of the results.
  answerWith(resultsOf(0, 'Here is some jazz'));
  await conversation.handleSend('jazz');
  expect(shown().slice(1)).toEqual([expect.stringMatching(/^bot: I couldn't find any events/)]);
});

it('shows all results on request', async () => {
  const { conversation, shown } = await openConversation();
  answerWith(resultsOf(6));
  await conversation.handleSend('jazz');
  expect(shown()[1]).toBe('Events you might enjoy: 5 of 6');

  const [question, results] = conversation.getState().messages;
  // The remaining events appear only after 300 ms. Until then the message is marked as loading and
  // still shows five.
  conversation.handleViewMore(results?.id ?? '');
  expect(conversation.getState().messages[1]?.content).toMatchObject({ expanded: 'loading' });
  await wait(300);
  expect(shown()[1]).toBe('Events you might enjoy: 6 of 6');
  // The id of a question belongs to no results message, so this takes the path for having nothing
  // more to show.
  conversation.handleViewMore(question?.id ?? '');
  expect(shown()[2]).toBe("bot: That's everything I found.");
});

describe('without an answer', () => {
  // The last three replies raise no error. They either can't be shown or only fill the loading
  // line, and a loading line left at the end is what brings the apology.
  it.each([
    ['a failed request', () => backend.faults.set(`${CHAT}/:id`, { status: 500 }), WENT_WRONG],
    [
      'a timeout',
      () => backend.faults.set(`${CHAT}/:id`, { status: 408 }),
      'The request timed out. Please check your connection and try again.',
    ],
    [
      'endless waiting',
      () => {
        backend.chat.manner = 'silence';
      },
      'The search is taking longer than expected. Please try again or refine your search.',
    ],
    ['a failed read', () => backend.faults.set('GET /search-mobile-bff', 'network'), WENT_WRONG],
    ['a text', () => answerWith('Busy'), WENT_WRONG],
    ['an unknown item', () => answerWith({ requestType: 'mood_board' }), WENT_WRONG],
    [
      'only a status note',
      () => answerWith({ requestType: 'simple_message', role: 'status', message: 'Hm' }),
      WENT_WRONG,
    ],
  ])('%s is explained, and the user can ask again', async (_, arrange, explanation) => {
    const { conversation, shown } = await openConversation();
    arrange();
    conversation.handleSend('jazz');
    // Long enough for the slowest row, the silence, to reach the polling limit.
    await wait(31_000);
    expect(shown()).toEqual(['user: jazz', `bot: ${explanation}`]);
    expect(conversation.getState().phase).toBe('ready');
  });
});

it('stays closed if the chat could not be created', async () => {
  backend.faults.set(CHAT, { status: 500 });
  const { conversation, shown } = await openConversation();
  // Ignored because the phase is "failed", so no "user: jazz" appears below the apology.
  await conversation.handleSend('jazz');
  expect(shown()).toEqual(["bot: Sorry, we couldn't connect to the search service. Please try again later."]);
  expect(conversation.getState().phase).toBe('failed');
});

describe('a prompt', () => {
  it('is sent once, as soon as the chat is ready', async () => {
    const { conversation, shown } = await openConversation();
    conversation.setInputs({ ...inputs, prompt: weekend });
    // New inputs offer the same prompt again, and so does the end of its answer, when the chat is
    // ready once more. The remembered prompt type stops both.
    conversation.setInputs({ ...inputs, isAuthenticated: true, prompt: weekend });
    await wait(5000);
    expect(shown()).toHaveLength(2);
    expect(shown()[0]).toBe('user: What should I do this weekend?');
  });

  it('that only asks to type is not sent', async () => {
    const { conversation, shown } = await openConversation();
    const prompt = { type: PrefilledPromptType.ASK_A_QUESTION, label: 'Ask a question' };
    conversation.setInputs({ ...inputs, prompt });
    expect(shown()).toEqual([]);
  });
});

// The change of place makes "jazz" open a second chat, and the refusal makes "wine" open a third.
// The user notices neither: the messages stay and no apology appears.
it.each([401, 403, 404])(
  'goes on in a new chat when the place has changed or the service answers %d',
  async status => {
    await signIn(people.maya);
    const { conversation, shown } = await openConversation();
    const ask = async (question: string) => {
      conversation.handleSend(question);
      await wait(2000);
    };
    await ask('music');
    const location = { name: 'New York', location_type: LocationType.gps };
    conversation.setInputs({ ...inputs, location });
    await ask('jazz');
    // Changes the token without a sign-in event. The user is still the same, so the question isn't
    // dropped and goes out again with the new token.
    host.state.user = { ...people.maya, hasContacts: true, token: `${people.maya.token}.renewed` };
    refuseNext(status);
    await ask('wine');

    expect(shown().filter(line => line.startsWith('user'))).toEqual([
      'user: music',
      'user: jazz',
      'user: wine',
    ]);
    // Three questions with one results message each.
    expect(shown()).toHaveLength(6);
    expect(shown().join()).not.toContain('Sorry');
    // A creation carries no message, so it is listed by its place, which is empty for no location.
    // The refused "wine" never reached the backend, hence one request for it and not two.
    expect(
      backend
        .requestsTo(CHAT)
        .map(({ data, headers }) => [data.message ?? `in "${data.location}"`, headers.authorization]),
    ).toEqual([
      ['in ""', `Bearer ${people.maya.token}`],
      ['music', `Bearer ${people.maya.token}`],
      ['in "New York"', `Bearer ${people.maya.token}`],
      ['jazz', `Bearer ${people.maya.token}`],
      ['in "New York"', `Bearer ${people.maya.token}.renewed`],
      ['wine', `Bearer ${people.maya.token}.renewed`],
    ]);
  },
);

/**
 * Rejects inside the client, so the refused question doesn't appear among the backend's requests.
 */
function refuseNext(status: number) {
  jest
    .spyOn(SearchMobileBFFClient.prototype, 'sendChatRequest')
    .mockRejectedValueOnce(new SearchMobileBFFError('Refused', status, null));
}

describe('when the user leaves', () => {
  it('sends a question that was refused no more', async () => {
    await signIn(people.maya);
    const { conversation } = await openConversation();
    refuseNext(401);
    conversation.handleSend('jazz');
    // The other user arrives while the refused question is still being handled. Asking again would
    // send it in that user's name, so it must be dropped.
    host.signIn(people.jonas);
    await wait(5000);
    expect(backend.requestsTo(`${CHAT}/:id`)).toEqual([]);
  });

  it('sends no prompt that has been waiting for the chat', async () => {
    backend.faults.set(CHAT, 'network');
    const { conversation, shown } = await openConversation();
    conversation.setInputs({ ...inputs, prompt: weekend });
    backend.faults.clear();
    // Marks the type of the waiting prompt as sent before opening the chat, so becoming ready
    // doesn't send it.
    conversation.startAfresh();
    await wait(5000);
    expect(conversation.getState().phase).toBe('ready');
    expect(shown()).toEqual([]);
  });

  it('reads no further, and the next user gets a new chat', async () => {
    await signIn(people.maya);
    const { conversation, shown } = await openConversation();
    backend.chat.manner = 'silence';
    conversation.handleSend('jazz');
    await wait(2500);
    await signOut();
    // Some reads have happened by now; the count must stay the same from here on.
    const reads = backend.requestsTo('GET /search-mobile-bff').length;
    await wait(5000);
    expect(backend.requestsTo('GET /search-mobile-bff')).toHaveLength(reads);

    backend.chat.manner = 'results';
    // A dropped question leaves the phase at "busy", and this is what resets it so that "wine" can
    // be sent.
    conversation.startAfresh();
    await wait(100);
    expect(shown()).toEqual([]);
    conversation.handleSend('wine');
    await wait(2000);
    expect(shown()).toHaveLength(2);
  });
});

it('reports typed questions, results and "View all", but no question for a prompt', async () => {
  const { conversation } = await openConversation();
  conversation.setInputs({ ...inputs, isAuthenticated: true });
  answerWith(resultsOf(7));
  await conversation.handleSend('jazz');
  conversation.handleViewMore(conversation.getState().messages[1]?.id ?? '');
  answerWith(resultsOf(1));
  // The text equals a prompt's label, so it isn't reported as a typed question, though its results
  // are.
  await conversation.handleSend(weekend?.label ?? '');

  const logged = host.callsOf('StatsigClientBridge', 'logEvent');
  expect(logged.map(([, area, action, object]) => [area, action, object].join())).toEqual([
    'Chat Modal,Click,Send Query',
    'Chat Modal,View,Search Results',
    'Chat Modal,Click,View More',
    'Chat Modal,View,Search Results',
  ]);
  // The second call is the view of the results, and its fifth argument the metadata. The number is
  // 7, all that were found, although only five were shown.
  expect(logged[1]?.[4]).toMatchObject({ 'Logged In': 'true', ChatPrompt: 'jazz', NumberOfEvents: '7' });
  expect(await trackedEvents('ChatSendQuery')).toMatchObject([
    { category: 'ChatModal', ChatPrompt: 'jazz', isAuthenticated: 'true' },
  ]);
  expect(await trackedEvents('ChatResultsViewed')).toHaveLength(2);
  expect(await trackedEvents('ChatViewAll')).toHaveLength(1);
});

it('repeats a failed scroll once', async () => {
  const { conversation, scroller, scrolls } = await openConversation();
  answerWith({ requestType: 'simple_message', role: 'assistant', message: 'Hello' });
  await conversation.handleSend('Hi');
  await wait(300);
  // Empties the same array, because the list's functions keep pushing to it.
  scrolls.length = 0;
  // The messages have indexes 0 and 1. The first 1 is repeated and the second isn't, 0 is repeated
  // as a different index, and 7 lies beyond the list and is ignored.
  for (const index of [1, 1, 0, 7]) {
    scroller.retryOnce({ index });
    await wait(100);
  }
  expect(scrolls).toEqual([1, 0]);
});
