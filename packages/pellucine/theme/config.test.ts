/*
 * Pins down the size of the theme and a sample of its values, so that a token or component lost or
 * added by accident fails a test.
 */
import { config, theme } from './config';

const { colors, space } = config.tokens;

// The counts are exact: adding a single colour or face means raising the number here.
test('offers exactly the colours and faces that features choose from', () => {
  expect(Object.keys(colors)).toHaveLength(175);
  expect(colors).not.toHaveProperty('transparent');
  expect(Object.keys(config.tokens.fonts)).toHaveLength(10);
});

test('names some colours twice', () => {
  expect(colors.primary500).toBe('#cd4f00');
  expect(colors.error400).toBe(colors.red400);
  expect(colors.success900).toBe(colors.green900);
  expect(colors.gray50).toBe('#fcfcfb');
  expect(colors.backgroundLightError).toBe(colors.bgLightBase);
});

// Key 3 gives 12 and 96 gives 384, four times the key each; fractions become percentages.
test('measures space in steps of four and in parts of the whole', () => {
  expect(Object.keys(space)).toHaveLength(51);
  expect(space).toMatchObject({ '0.5': 2, 3: 12, 96: 384, '2/3': '66.666%', px: '1px' });
});

test('adds the component styles to the theme', () => {
  expect(theme).not.toHaveProperty('components');
  expect(Object.keys(config.components)).toHaveLength(159);
});

test.each([
  ['ios', 'FoundersGroteskR-BoldIt'],
  ['android', 'FoundersGrotesk-R-BoldItalic'],
] as const)('names the faces as the host of the platform does: %s', (os, face) => {
  // The faces are chosen when the module loads, so each case needs a fresh copy, and the platform
  // must be replaced before `./fonts` is required.
  jest.isolateModules(() => {
    jest.replaceProperty(require('react-native').Platform, 'OS', os);
    expect(require('./fonts').fonts.boldItalic).toBe(face);
  });
});
