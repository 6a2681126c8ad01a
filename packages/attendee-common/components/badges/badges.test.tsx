/*
 * Renders chips from converted badge types and checks their colours, spoken sentence and icon, and
 * that other names are refused.
 */
import { render, screen } from '@testing-library/react-native';
import { Badge } from './Badge';
import type { BadgeType } from './BadgeType';
import { convertBadgeData } from './convertBadgeData';

// Of these three, only 'sold_out' has the dark ground that turns the text white.
it.each([
  ['sold_out', 'SOLD OUT', 'This event is sold out', '#37322D', '#FFFFFF', false],
  ['unavailable', 'UNAVAILABLE', 'The event is unavailable', '#D6CEC1', '#171717', false],
  ['few_tickets', 'FEW TICKETS LEFT', 'This event has few tickets left', '#CEFF58', '#171717', true],
] as const)('shows %s as a chip that reads as a sentence', (type, label, sentence, ground, ink, hasIcon) => {
  render(<Badge {...convertBadgeData(type)} />);
  expect(screen.getByLabelText(sentence)).toHaveStyle({ backgroundColor: ground });
  expect(screen.getByText(label)).toHaveStyle({ color: ink });
  expect(screen.queryByTestId('icon') !== null).toBe(hasIcon);
});

// The first is a discount's type; the second is a name that plain objects inherit.
it.each(['early_bird_discount', 'toString'])('refuses %s, which is no badge', type => {
  expect(() => convertBadgeData(type as BadgeType)).toThrow(`Invalid badge type: ${type}`);
});
