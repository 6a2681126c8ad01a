/*
 * Checks that the readers let sound data through, leave out what is broken and keep the rest. The
 * table cases take a sample guide or event and spoil one field, so a failure names the field at
 * fault.
 */
import { captureLog } from '../testing';
import { mockEvents1, mockYourGuides } from './mockGuides';
import { readGuide, readGuidesPage } from './readGuide';

const [guide] = mockYourGuides;
const [first, second] = mockEvents1;
beforeEach(() => void captureLog());

it('keeps a sound guide as it is, also without followers', () => {
  expect(readGuide({ ...guide, followerCount: 0 })).toEqual({ ...guide, followerCount: 0 });
});

it.each([
  { guideId: '' },
  { name: { text: 'Jazz' } },
  { followerCount: null },
  { followerCount: undefined },
  { owner: { displayName: '' } },
  { owner: null },
  { coverImage: {} },
])('leaves a guide with %j out of its page', fields => {
  // One of three items is kept, so pageSize is 1 and not the 100 received, while totalSize stays
  // at 9.
  const page = readGuidesPage({ totalSize: 9, pageSize: 100, items: [{ ...guide, ...fields }, null, guide] });
  expect(page).toEqual({ totalSize: 9, pageSize: 1, items: [guide] });
});

it.each(['eventId', 'name', 'coverMedia', 'location', 'ticketPricing', 'startDateTime'])(
  'drops an event without %s and keeps the others in order',
  field => {
    const events = [first, { ...first, [field]: null }, second];
    expect(readGuide({ ...guide, events })?.events).toEqual([first, second]);
  },
);

it('hands on no value of the wrong type', () => {
  expect(
    readGuide({ ...guide, events: null, urls: [null], titleBackgroundGradient: { startColor: 3 } }),
  ).toMatchObject({
    events: [],
    urls: [],
    titleBackgroundGradient: undefined,
  });
  // The numeric id is accepted and becomes text, while the unknown signal, the null friend and the
  // object given as a name disappear. toEqual ignores undefined fields, so a location whose parts
  // are undefined equals {}.
  const event = {
    ...first,
    eventId: 7,
    statuses: ['odd', 'new'],
    friendsGoing: [null],
    location: { name: {} },
  };
  expect(readGuide({ ...guide, events: [event] })?.events).toEqual([
    { ...first, eventId: '7', statuses: ['new'], friendsGoing: [], location: {} },
  ]);
});

it("doesn't take a response without a list for an empty page", () => {
  expect(() => readGuidesPage({ error: 'Busy' })).toThrow('items');
});
