import { cutSummary } from './cutSummary';

// The saxophone takes two code units: after 184 letters it ends at 186 and stays, after 185 it
// would end at 187.
it.each([
  [185, 'b', 'b'],
  [185, 'bc', 'b'],
  [185, '🎷', ''],
  [184, '🎷!', '🎷'],
  [184, '👍🏽', ''],
  [184, '🇵🇹', ''],
  [183, '👩‍🍳', ''],
  [184, '\nbc', '\nb'],
])('after %d letters, of %j keeps %j', (count, end, kept) => {
  const start = 'a'.repeat(count);
  expect(cutSummary(start + end)).toBe(start + kept);
});
