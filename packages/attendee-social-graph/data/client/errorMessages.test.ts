/*
 * Checks that phone numbers are redacted whole, whatever separates their digits, while a short
 * status survives.
 */
import { getLoggableMessage } from './errorMessages';

it.each([
  '+14155550132',
  '(415) 555-0132',
  '415–555–0132',
  '06/12/34/56/78',
  '415_555_0132',
  '+44 (0) 20 7946 0958',
])('keeps %s out of a message', number => {
  expect(getLoggableMessage(new Error(`400: cannot read ${number}`))).toBe('400: cannot read [redacted]');
});
