/*
 * Lets Maya leave traces all over the app, changes to Noor in one of three ways and then looks for
 * Maya's texts. The search covers the page's HTML, the requests and host calls made since the
 * change, and the phone's storage. PRIVATE is the list that all three are held against, so a trace
 * counts only if its text is in it. The roots are visited before requests and storage are read,
 * because the visits are what could send or store something old.
 */
import { organizers, people } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const { maya } = people;
const TICKET = '7100000010';
const WORDS = 'zither evening';
const QUESTION = 'Where can I hear a nyckelharpa?';
const REASON = 'My left knee hurts.';
const PHONE_NUMBER = '4165550199';

const REFUND_LINK = `order=${TICKET}&event_title=Jazz&event_image=&event_date=May&event_order=7&payment_name=Maya Lindqvist&payment_email=maya@example.com&policy=None&display_summary=1`;

/** What only the first user knows, or only the services know of them. */
const PRIVATE = [
  maya.id,
  maya.token,
  maya.email,
  'Lindqvist',
  TICKET,
  WORDS,
  QUESTION,
  REASON,
  PHONE_NUMBER,
  'London',
];

const FLAGS = {
  enable_nl_search: true,
  enable_refund_requests: true,
  enable_multi_refund_requests: true,
  enable_order_changes: true,
  enable_offline_ticket_access_v2: true,
};

/**
 * Each way ends with Noor signed in, but they differ in what the app can notice: a new start, a
 * sign-out with a second to react to it, or a change of the user within one call.
 */
const CHANGES: Record<string, (phone: Phone) => Promise<unknown>> = {
  'after a restart': phone => phone.restart({ tab: 'Discover', user: 'noor' }),
  'after a sign-out': async phone => {
    await phone.control(simulator => simulator.signOut());
    await phone.passTime(1000);
    await phone.control(simulator => simulator.signIn('noor'));
  },
  'at once': phone =>
    phone.control(simulator => {
      // The host replaces the user without telling of a sign-out.
      simulator.host.state.user = null;
      simulator.signIn('noor');
    }),
};

for (const [when, change] of Object.entries(CHANGES)) {
  test(`another user who signs in ${when} finds nothing of the first`, async ({ phone }) => {
    test.setTimeout(120_000);
    await phone.start({ user: 'maya', flags: FLAGS, clock: true });
    await leaveSomethingEverywhere(phone);
    await change(phone);
    await phone.passTime(1000);
    // Marks how many requests and calls there are by now. Slicing at these counts, say 40 and 25,
    // leaves out what Maya's own session had to send.
    const before = await phone.control(({ requests, calls }) => [requests.length, calls.length]);

    expect(await visitRoots(phone)).toEqual([]);
    // Analytics events leave in batches.
    await phone.passTime(10_000);
    const sent = await phone.control(
      ({ requests, calls }, [request, call]) =>
        [...requests.slice(request), ...calls.slice(call)].map(each => JSON.stringify(each)),
      before,
    );
    expect(sent.filter(hasPrivateText)).toEqual([]);
    const stored = await phone.storedTexts();
    expect(PRIVATE.filter(text => stored.includes(text))).toEqual([]);
  });
}

const hasPrivateText = (text: string) => PRIVATE.some(secret => text.includes(secret));

async function leaveSomethingEverywhere(phone: Phone) {
  // Goes from New York to London and back. London is then a former choice, which is why it can
  // stand in PRIVATE and must not turn up for Noor.
  await choosePlace(phone, 'New York', 'Lond');
  await choosePlace(phone, 'London', 'New Y');
  await phone.press('Use prompt: Ask a question');
  await phone.screen.getByPlaceholder('Find things to do').fill(QUESTION);
  await phone.screen.getByPlaceholder('Find things to do').press('Enter');
  await phone.see(QUESTION);
  await phone.press('Close');
  await phone.press('Search');
  await phone.screen.getByPlaceholder('Search events...').fill(WORDS);
  await phone.screen.getByPlaceholder('Search events...').press('Enter');
  await phone.see(WORDS);

  // Takes the refund up to its summary and stops there, so that the ticket's number and the typed
  // reason are left in an unfinished form.
  await open(phone, `/tickets/TicketDetails?order_id=${TICKET}`);
  await phone.press('Request refund');
  await phone.screen.getByRole('checkbox').first().click();
  await phone.press('Continue');
  await phone.screen.getByRole('radio', { name: 'Other reason not listed' }).click();
  await phone.screen.getByLabel('Additional details (optional)').fill(REASON);
  await phone.press('Continue');
  await phone.see('Refund summary');

  await open(phone, `/refunds?${REFUND_LINK}`);
  await open(phone, '/friends/registration');
  await phone.screen.getByTestId('phone_number_input').fill(PHONE_NUMBER);
  for (const tab of ['Saved', 'Account'])
    await phone.control((simulator, title) => simulator.tapTab(title), tab);
  await phone.see(maya.name);
  // The same paths are opened again for Noor, so whatever these screens have kept of Maya gets a
  // chance to show.
  for (const path of PATHS) await open(phone, path);
}

async function choosePlace(phone: Phone, from: string, typed: string) {
  await phone.press('Search');
  await phone.screen.getByTestId('search-overlay').getByText(from).click();
  await phone.screen.getByPlaceholder('Search for a city...').fill(typed);
  await phone.passTime(1000);
  await phone.screen.getByTestId('autocomplete-location-button-0').click();
}

const PATHS = [
  `/organizer?id=${organizers.harbour.id}`,
  '/guides/guide?id=5001',
  '/profile/following',
  '/profile/followers',
  '/profile/editProfile',
  '/profile/interests',
  '/profile/notificationCenter',
  '/profile/notification_preferences',
  '/profile/organizers_followed',
];

async function open(phone: Phone, path: string) {
  await phone.control((simulator, to) => simulator.open(to), path);
  await phone.passTime(1000);
}

/** Goes through the app, and returns where it shows private texts, also behind the visible screen. */
async function visitRoots(phone: Phone) {
  const finds: string[] = [];
  const look = async (place: string) => {
    await phone.passTime(1000);
    // The function runs in the page, so the texts are handed over as an argument. The HTML also
    // holds hidden elements and attributes; a find is reported like 'Saved: Lindqvist'.
    const found = await phone.page.evaluate(texts => {
      const page = document.body.innerHTML;
      return texts.filter(text => page.includes(text));
    }, PRIVATE);
    finds.push(...found.map(text => `${place}: ${text}`));
  };
  // Looks once before the first tap, since moving to another tab could replace what the change of
  // user left on the screen.
  await look('as it was left');
  for (const tab of ['Saved', 'Account', 'Tickets', 'Discover']) {
    await phone.control((simulator, title) => simulator.tapTab(title), tab);
    await look(tab);
  }
  await phone.press('Search');
  await look('Search');
  for (const path of PATHS) {
    await open(phone, path);
    await look(path);
  }
  return finds;
}
