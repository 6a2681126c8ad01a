import { render, screen } from '@testing-library/react-native';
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
  render(renderHighlightedText('New York, York', 'yORK'));
  expect(screen.getByText('New')).toHaveStyle({ fontWeight: '500' });
  expect(screen.getByText('York')).toHaveStyle({ fontWeight: '400' });
  expect(screen.getByText(', York')).toHaveStyle({ fontWeight: '500' });
});

it.each(['', 'paris'])('emphasises nothing for the query %j', query => {
  render(renderHighlightedText('New York', query));
  expect(screen.getByText('New York')).toHaveStyle({ fontWeight: '400' });
});
