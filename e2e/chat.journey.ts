/*
 * Plays conversations with the search assistant, from a prompt on the feed to answers, failures
 * and the end of the chat. Opening a chat and sending a question are two endpoints, CREATE and
 * SEND, so a journey can hold back or break one without the other. The app runs with a controlled
 * clock, and passTime and passTimeUntil move it on to let answers and scrolling finish.
 * Experiments and failures that concern the opening of the chat are set before the prompt is
 * pressed.
 */
import { expect, type Phone, test } from './phone';

const WEEKEND = 'What should I do this weekend?';
const CREATE = 'POST /search-mobile-bff/chat';
const SEND = `${CREATE}/:id`;

test('a prompt on the feed is answered with events, and a card leads to its event', async ({ phone }) => {
  // Holding back the creation of the chat leaves time to see the spinner and the introduction. The
  // question appears after mend().
  await phone.control((simulator, endpoint) => {
    simulator.setExperiment('react-native-nl-search-experiment-v2', { enabled: true });
    simulator.fail(endpoint, 'hang');
  }, CREATE);
  await start(phone);
  await phone.press(`Use prompt: ${WEEKEND}`);
  await expect(phone.screen.getByTestId('custom-spinner')).toBeVisible();
  await phone.see(/explore what’s happening in New York and beyond/);
  await phone.control(simulator => simulator.mend());

  const question = phone.screen.getByLabel(`Message from you: ${WEEKEND}`);
  await expect(question).toBeVisible();
  await phone.see('Looking through the listings');
  await expect(phone.button('Send')).toBeDisabled();
  const viewAll = phone.button('View all 7 events');
  await phone.passTimeUntil(viewAll);
  const events = phone.screen.getByLabel(/^Event \d+ of \d+$/);
  // The answer shows 5 cards at first. "View all" adds a list of 7, which makes the 12 counted
  // below.
  await expect(events).toHaveCount(5);
  await phone.passTime(1000);
  await expect(question).toBeInViewport();

  // The spoken name is "View all 7 events" while the visible text is shorter, so both are checked.
  await expect(viewAll).toHaveText('View all (7)');
  await viewAll.click();
  await phone.passTime(500);
  await expect(events).toHaveCount(12);

  // Hovering brings the first card into view, away from the latest message, and puts the pointer
  // where the wheel will act on the list. That is what makes the button for scrolling back appear.
  await events.first().hover();
  await phone.page.mouse.wheel(0, 50);
  await phone.press('Scroll to latest message');
  await phone.passTime(1000);
  await expect(events.last()).toBeInViewport();
  await events
    .last()
    .getByText(/^(From \$|Free)/)
    .click();
  await phone.see(/^\/event\?id=\d+&aff=qvese[sa]search/);
});

test('"Ask a question" waits for typing, with suggestions until the first question', async ({ phone }) => {
  await start(phone);
  await phone.press('Use prompt: Ask a question');
  await expect(field(phone)).toBeFocused();
  const suggestions = phone.screen.getByRole('button', { name: /^Select prompt: / });
  await expect(suggestions).toHaveCount(0);
  // Focus alone does not bring up the simulated keyboard; the journey shows it itself, and the
  // suggestions come with it.
  await phone.control(simulator => simulator.showKeyboard(true));
  await expect(suggestions).toHaveCount(5);
  await expect(field(phone)).toBeInViewport();

  await phone.press('Select prompt: Where can I find live music?');
  await phone.passTimeUntil(phone.button('View all 7 events'));
  // The keyboard is shown again so that its absence cannot be the reason for missing suggestions.
  await phone.control(simulator => simulator.showKeyboard(true));
  await expect(field(phone)).toBeEditable();
  await expect(suggestions).toHaveCount(0);
});

test('the field grows with the text up to a limit, and is one line high after a question', async ({
  phone,
}) => {
  await start(phone);
  await phone.press('Use prompt: Ask a question');
  // Measures the parent of the Send button, since it is the bar that grows with the text.
  const bar = phone.screen.getByRole('button', { name: 'Send' }).locator('..');
  const height = async () => (await bar.boundingBox())?.height;
  // Two more lines add 28 to the height of 66. At that rate 20 lines would need 332, but the bar
  // stops at 134.
  for (const [lines, expected] of [
    [1, 66],
    [3, 94],
    [20, 134],
  ] as const) {
    await field(phone).fill(Array(lines).fill('jazz').join('\n'));
    await expect.poll(height).toBe(expected);
  }
  await field(phone).press('Enter');
  await expect.poll(height).toBe(66);
});

test('every failure is explained, and the user can ask again', async ({ phone }) => {
  await start(phone);
  await phone.press('Use prompt: Ask a question');
  // Waits until the question is on screen. That also proves that braces, which a message formatter
  // could take for placeholders, are shown as typed.
  const ask = async (question: string) => {
    await field(phone).fill(question);
    await field(phone).press('Enter');
    await phone.see(question);
  };

  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 408 }), SEND);
  await ask('jazz {tonight');
  await phone.see('The request timed out. Please check your connection and try again.');

  // Only the 408 has a message of its own about the connection; the 500 gets the general one.
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), SEND);
  await ask('{word} and {more}');
  await phone.see('Sorry, something went wrong. Please try again.');

  // mend() has to come first, or the 500 would answer before the silence could. With silence the
  // request itself succeeds but no answer follows, so the clock runs until the app says so.
  await phone.control(simulator => {
    simulator.mend();
    simulator.backend.chat.manner = 'silence';
  });
  await ask('anything');
  await phone.passTimeUntil(phone.screen.getByText(/^The search is taking longer than expected/));

  await phone.control(({ backend }) => {
    backend.chat.manner = 'results';
  });
  await ask('wine');
  await phone.passTimeUntil(phone.screen.getByText('Here is what fits "wine"'));
});

test('a long text answer is in view, below its question', async ({ phone }) => {
  await start(phone);
  await phone.press(`Use prompt: ${WEEKEND}`);
  await phone.passTimeUntil(phone.button('View all 7 events'));
  // Thirty words make 269 characters, a question that wraps over several lines. Both it and the
  // answer, which repeats it, must still fit on the screen completely.
  const question = Array(30).fill('zeppelin').join(' ');
  await field(phone).fill(question);
  await field(phone).press('Enter');
  const answer = phone.screen.getByLabel(`Message from AI assistant: I found nothing for "${question}".`);
  await phone.passTimeUntil(answer);
  await phone.passTime(1000);
  await expect(answer).toBeInViewport({ ratio: 1 });
  await expect(phone.screen.getByLabel(`Message from you: ${question}`)).toBeInViewport({ ratio: 1 });
});

test('a chat that could not be created says so, and takes no questions', async ({ phone }) => {
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), CREATE);
  await start(phone);
  await phone.press(`Use prompt: ${WEEKEND}`);
  await phone.see("Sorry, we couldn't connect to the search service. Please try again later.");
  await expect(field(phone)).not.toBeEditable();
  // Counts visible matches only, as the prompt's text may remain in the page behind the chat.
  await expect(phone.screen.getByText(WEEKEND).filter({ visible: true })).toHaveCount(0);
});

test('each visit is a new chat, for a guest and for a user with a token of their own', async ({ phone }) => {
  await start(phone);
  // Waits for the answer before closing, so that the question of this visit has reached the
  // backend.
  const visit = async () => {
    await phone.press(`Use prompt: ${WEEKEND}`);
    await phone.passTimeUntil(phone.button('View all 7 events'));
    await phone.press('Close');
  };
  await visit();
  await visit();
  await phone.control(simulator => simulator.signIn('maya'));
  await visit();

  // The path of a sent question contains the id of its chat, so three different paths mean three
  // chats. The first two tokens belong to the guest and must be equal; the third follows the
  // sign-in and must differ.
  const { tokens, chats } = await phone.control(({ backend }) => ({
    tokens: backend
      .requestsTo('POST /search-mobile-bff/chat')
      .filter(({ data }) => data.name)
      .map(({ headers }) => headers.authorization),
    chats: backend.requestsTo('POST /search-mobile-bff/chat/:id').map(({ path }) => path),
  }));
  expect(new Set(chats).size).toBe(3);
  expect(tokens[1]).toBe(tokens[0]);
  expect(tokens[2]).not.toBe(tokens[0]);
});

test('signing in keeps the conversation, and signing out ends it', async ({ phone }) => {
  await start(phone);
  await phone.press(`Use prompt: ${WEEKEND}`);
  const question = phone.screen.getByLabel(`Message from you: ${WEEKEND}`);
  await phone.passTimeUntil(phone.button('View all 7 events'));
  await phone.control(simulator => simulator.signIn('maya'));
  // Gives the sign-in time to take effect. Without it, the check could pass before the
  // conversation had a chance to vanish.
  await phone.passTime(1000);
  await expect(question).toBeVisible();

  await phone.control(simulator => simulator.signOut());
  await expect(question).toHaveCount(0);
  await expect(field(phone)).toBeEditable();
});

const start = (phone: Phone) => phone.start({ clock: true, flags: { enable_nl_search: true } });

const field = (phone: Phone) => phone.screen.getByPlaceholder('Find things to do');
