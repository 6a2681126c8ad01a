/*
 * Checks how place names are shortened and how a typed query is set off in them. Washington has
 * its own row because cutting at the last comma would leave "Washington D.C., DC".
 */
import { render, screen } from '@testing-library/react-native';
import { font } from 'attendee-common';
import { removeAfterLastComma } from './removeAfterLastComma';
import { renderHighlightedText } from './renderHighlightedText';

it.each([
  ['Chicago, IL, USA', 'Chicago, IL'],
  ['Iceland', 'Iceland'],
  ['Washington D.C., DC, USA', 'Washington, D.C.'],
])('shortens %j', (description, name) => {
  expect(removeAfterLastComma(description)).toBe(name);
});

it('emphasises everything but the first match, which keeps its letters', () => {
  // The query matches the first "York" whatever its case, so the second one belongs to the
  // emphasised rest.
  render(renderHighlightedText('New York, York', 'yORK'));
  const medium = { fontFamily: font.family.bold };
  // Text queries trim by default, so "New" also finds a part that ends in a space.
  expect(screen.getByText('New')).toHaveStyle(medium);
  expect(screen.getByText(', York')).toHaveStyle(medium);
  expect(screen.getByText('New York, York')).not.toHaveStyle(medium);
});

it.each(['', 'paris'])('emphasises nothing for the query %j', query => {
  render(renderHighlightedText('New York', query));
  expect(screen.getByText('New York')).toHaveStyle({ fontFamily: font.family.regular });
});
