/*
 * Checks which rows the list builder makes, and how the event row describes itself and reacts to
 * presses. The builder is tested as a plain function on generated lists that are longer than its
 * limits. The event row is rendered through `SharedAutocompleteItem`, so the choice by type is
 * covered as well.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, renderInRoot } from 'attendee-common/testing';
import { trackedEvents } from '../../../testing';
import { buildSearchAutocompleteListItems } from './buildSearchAutocompleteListItems';
import { SharedAutocompleteItem } from './rows/SharedAutocompleteItem';
import { NO_SUGGESTIONS, type Suggestions } from './Suggestions';

const many = (count: number) => Array.from({ length: count }, (_, index) => String(index));
/**
 * Each list is longer than what is shown: of 6 queries, 5 events, 3 categories and 3 organizers,
 * the last case expects 3, 4, 2 and 2.
 */
const PLENTY: Suggestions = {
  querySearchAutocompleteResults: many(6),
  eventSearchAutocompleteResults: many(5).map(id => ({ id })),
  categorySearchAutocompleteResults: many(3).map(tag => ({ type: 'category', tag, displayName: tag })),
  organizerSearchAutocompleteResults: many(3).map(id => ({ organizer_id: id, title: id, imageUrl: null })),
};

// The last column maps a header title or row type to its count, in display order. `Recent` is the
// header and `recent` a row. Nine recent searches give 7 rows when there is nothing else to show,
// but 2 as soon as there are trending searches or suggestions. Trending rows appear only for an
// empty input; a single space already hides them.
it.each([
  ['', 3, 5, NO_SUGGESTIONS, { Recent: 1, recent: 2, Trending: 1, trending: 5 }],
  ['', 3, 0, NO_SUGGESTIONS, { Recent: 1, recent: 2 }],
  ['', 0, 0, PLENTY, {}],
  [' ', 3, 5, PLENTY, { Recent: 1, recent: 2 }],
  ['a', 9, 0, NO_SUGGESTIONS, { recent: 7 }],
  ['a', 9, 5, NO_SUGGESTIONS, { recent: 2 }],
  ['a', 9, 0, PLENTY, { recent: 2, query_search_autocomplete: 3, event: 4, category: 2, organizer: 2 }],
])(
  'builds the rows for "%s" with %d recent and %d trending searches',
  (searchInput, recent, trending, lists, counts) => {
    const rows = buildSearchAutocompleteListItems({
      ...lists,
      searchInput,
      recentSearches: many(recent),
      trendingSearches: many(trending),
    });
    // Expands the counts into a flat list, so order is checked too: `{ Recent: 1, recent: 2 }`
    // becomes Recent, recent, recent.
    expect(rows.map(row => (row.type === 'header' ? row.title : row.type))).toEqual(
      Object.entries(counts).flatMap(([kind, count]) => Array(count).fill(kind)),
    );
  },
);

// The expected text is title and parts run together. The bullet inside the date has become a
// middle dot, and a `numChildren` of 1 adds nothing.
it.each([
  [
    { venue: 'Hall', dateTime: 'Sat, Mar 7 • 8 PM', numChildren: 3 },
    'JazzEvent•Hall•Sat, Mar 7 · 8 PM•+ 3 more',
  ],
  [{ venue: null, dateTime: null, numChildren: 1 }, 'JazzEvent'],
])('describes the event %j', async (event, text) => {
  await renderInRoot(
    <SharedAutocompleteItem
      type="event"
      title="Jazz"
      shouldUseDefaultIcon
      onPressEventCard={() => {}}
      {...event}
    />,
  );
  expect(screen.getByRole('imagebutton')).toHaveTextContent(text);
});

it('opens an event once for two quick presses', async () => {
  const open = jest.fn();
  await renderInRoot(<SharedAutocompleteItem type="event" id="7" title="Jazz" onPressEventCard={open} />);
  fireEvent.press(screen.getByRole('imagebutton'));
  await pass(1000);
  fireEvent.press(screen.getByRole('imagebutton'));
  expect(open).toHaveBeenCalledTimes(1);
  // Matching against an array of one also proves that the second press wasn't tracked. Rank and
  // page are '0' because no `engagementMetadata` is given.
  expect(await trackedEvents('EventCardClick')).toMatchObject([
    { category: 'SearchAutocomplete', eventId: '7', rank: '0', page: '0' },
  ]);
});
