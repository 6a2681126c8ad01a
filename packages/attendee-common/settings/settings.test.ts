/*
 * Checks that a build's settings replace only the values they name, and that a name or shape
 * unknown to the defaults stops the reading.
 */
import { defaults } from './defaults';
import { readSettings } from './settings';

it('lays what the build gives over the defaults, name by name', () => {
  const settings = readSettings(
    '{"guestAccessToken":"REAL","webHosts":{"prod":"https://www.real.example"},"appSchemes":["real","real-qa"]}',
  );
  expect(settings).toEqual({
    ...defaults,
    guestAccessToken: 'REAL',
    webHosts: { ...defaults.webHosts, prod: 'https://www.real.example' },
    appSchemes: ['real', 'real-qa'],
  });
});

// `toString` is found on every object, but as a function, so the comparison of types refuses it.
// The list needs a check of its own, since `typeof` calls it an object too.
it.each([
  ['{"placesKey":"x"}', 'placesKey'],
  ['{"heap":{"appId":"x"}}', 'heap.appId'],
  ['{"heap":"x"}', 'heap'],
  ['{"appSchemes":{"0":"x"}}', 'appSchemes'],
  ['{"toString":"x"}', 'toString'],
])('refuses %s, which would leave a placeholder in the app', (json, name) => {
  expect(() => readSettings(json)).toThrow(`there is no setting ${name}`);
});
