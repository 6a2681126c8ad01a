/*
 * Checks the finished token tree at sample points: the full record of one step, the alpha of some
 * see-through colours, and the number of primitives.
 */
import { designTokens } from './designTokens';

const { colors } = designTokens.primitives;

test('describes a scale step by its place', () => {
  expect(colors.gray['gray-050']).toEqual({
    value: '#fcfcfb',
    type: 'color',
    filePath: 'dist/tokens.source.json',
    isSource: true,
    original: { value: '#fcfcfb', type: 'color' },
    name: 'PrimitivesColorsGrayGray050',
    attributes: { category: 'primitives', type: 'colors', item: 'gray', subitem: 'gray-050' },
    path: ['primitives', 'colors', 'gray', 'gray-050'],
  });
});

// A set named by a hue has keys that name the step too, so 'blue' holds 'blue-500-opacity-10'.
test.each([
  ['blue', 'blue-500-opacity-10', '#4273f91a', 'PrimitivesColorsOpacityBlueBlue500Opacity10'],
  ['gray-100', 'gray-100-opacity-30', '#f5f5f04d', 'PrimitivesColorsOpacityGray100Gray100Opacity30'],
  ['orange', 'orange-400-opacity-50', '#ff661080', 'PrimitivesColorsOpacityOrangeOrange400Opacity50'],
  ['white', 'white-opacity-95', '#fffffff2', 'PrimitivesColorsOpacityWhiteWhiteOpacity95'],
] as const)('appends the alpha byte: %s, %s', (set, key, value, name) => {
  expect(colors['+opacity'][set][key]).toMatchObject({
    value,
    name,
    attributes: { item: '+opacity', subitem: set, state: key },
  });
});

// Five hues of 19 steps, with white and black, make 97; four opacity sets of ten and six of nine
// make 94.
test('holds 191 primitive colours', () => {
  const { '+opacity': sets, ...scales } = colors;
  const groups = [...Object.values(scales), ...Object.values(sets)];
  expect(groups.flatMap(group => Object.keys(group))).toHaveLength(191);
});
