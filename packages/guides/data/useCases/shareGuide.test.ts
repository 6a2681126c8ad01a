/*
 * Checks which link a guide is shared by, for each mix of stored links and the canonical flag.
 */
import { aGuide } from '../../guide/testing/views';
import { getShareUrl } from './shareGuide';

const canonical = { type: 'canonical', url: 'https://web.example/g' };
const share = { type: 'share', url: 'https://link.example/g' };
/**
 * The slug is cut after 50 characters, which falls right behind "festivals", so "Across Town" is
 * lost. The comma and the space after it give the double hyphen.
 */
const fallback = 'https://app.example/jubrels/weekend-markets--pop-ups-and-street-food-festivals-1234';

it.each([
  [[canonical, share], false, share.url],
  [[canonical, share], true, canonical.url],
  [[canonical], false, canonical.url],
  [[share], true, fallback],
  [undefined, false, fallback],
])('of %j, with the canonical flag %s, shares %s', (urls, flag, expected) => {
  const name = 'Weekend Markets, Pop-Ups and Street Food Festivals Across Town';
  expect(getShareUrl(aGuide({ guideId: '1234', name, urls }), 'https://app.example', flag)).toBe(expected);
});
