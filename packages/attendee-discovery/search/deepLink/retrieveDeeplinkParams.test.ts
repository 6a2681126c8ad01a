/*
 * Checks how a link's parts become search criteria, and how the list of subcategories is read.
 */
import { parseSubcategoryIds, retrieveDeeplinkParams } from './retrieveDeeplinkParams';

/**
 * What a link without usable parts yields; each row below states only its differences from this.
 */
const none = { categoryTags: [], subcategoryTags: [], dates: 'current_future', queryValue: '' };
const june = { dates: 'choose_a_date', date_range: { from: '2026-06-01', to: '2026-06-07' } };

// A complete date range beats the "today" token, but an empty end date leaves the token in force.
// The query "jazz" counts only when the fourth argument is true.
it.each<[Parameters<typeof retrieveDeeplinkParams>, object]>([
  [[], {}],
  [
    ['free--this-weekend--music'],
    { price: 'free', dates: 'this_weekend', categoryTags: ['QuorviaCategory/103'] },
  ],
  [['paid--free'], { price: 'free' }],
  [['paid--tomorrow--today'], { price: 'paid', dates: 'today' }],
  [['other--food-and-drink'], { categoryTags: ['QuorviaCategory/199', 'QuorviaCategory/110'] }],
  [['Music--constructor--'], {}],
  [['today', '2026-06-01', '2026-06-07'], june],
  [[undefined, '2026-06-01', '2026-06-07'], june],
  [['today', '2026-06-01', ''], { dates: 'today' }],
  [['', '', '', true, 'jazz', '3008'], { queryValue: 'jazz', subcategoryTags: ['QuorviaSubCategory/3008'] }],
  [['', '', '', false, 'jazz'], {}],
])('reads the link %j', (link, criteria) => {
  // `toEqual` ignores undefined properties, so a row need not mention a missing price.
  expect(retrieveDeeplinkParams(...link)).toEqual({ ...none, ...criteria });
});

// The first text decodes to " 3008, 3001 ,": spaces and the empty last entry are dropped. "100%"
// is no valid encoding, so that text is read as it stands, duplicates included.
it.each([
  ['%203008%2C%203001%20%2C', ['3008', '3001']],
  ['100%,3008,3008', ['100%', '3008', '3008']],
])('reads the subcategories %j', (text, ids) => {
  expect(parseSubcategoryIds(text)).toEqual(ids.map(id => `QuorviaSubCategory/${id}`));
});
