/*
 * Checks `readCode` against a stored screenshot and its exact digits, without starting a phone or
 * a page.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from './phone';
import { readCode } from './readCode';

test("the journeys' scanner reads a screenshot that the decoder's own thresholds miss", () => {
  expect(readCode(readFileSync(join(__dirname, 'offlineTicket.png')))).toBe('71000000011001');
});
