/**
 * Turns one table of hex colours into an object of named steps for each hue. The order of hues is
 * the order of the colour columns in steps, so a hue can be added or moved only in both places at
 * once. scale is hoisted and can be called above its body, but it reads hues and steps, which
 * therefore have to stand before colorScales.
 */
const hues = ['gray', 'blue', 'red', 'green', 'orange'] as const;

// biome-ignore format: a table reads better in rows
const steps = [
  ['050', '#fcfcfb', '#fcfcff', '#fefbfc', '#f7fef6', '#fffbfb'],
  ['100', '#f5f5f0', '#f3f4ff', '#fdf3f3', '#e1fce0', '#fff2f0'],
  ['150', '#e9e9e6', '#e5e8ff', '#fbe4e4', '#b8fab4', '#ffe3df'],
  ['200', '#dadad7', '#d1d8ff', '#f8d1d1', '#7cf471', '#ffcec5'],
  ['250', '#cacac8', '#bdc7ff', '#f7bbbb', '#71e267', '#ffb6a8'],
  ['300', '#babab8', '#a8b6fe', '#f5a4a5', '#67d05d', '#ff9e88'],
  ['350', '#aaaaa9', '#91a5fd', '#f58c8c', '#5cbe53', '#ff8460'],
  ['400', '#9a9a99', '#7994fc', '#f57071', '#51ad49', '#ff6610'],
  ['450', '#8b8b8a', '#6083fb', '#f55051', '#479d3f', '#e65a00'],
  ['500', '#7c7c7c', '#4273f9', '#ef292b', '#3d8c35', '#cd4f00'],
  ['550', '#6e6e6d', '#2063ef', '#d62123', '#347d2c', '#b54500'],
  ['600', '#5f5f5f', '#1d56d1', '#bc1b1d', '#2a6d23', '#9e3b00'],
  ['650', '#515151', '#1b4ab3', '#a21416', '#215d1b', '#883200'],
  ['700', '#434343', '#173d95', '#890f10', '#194e13', '#742900'],
  ['750', '#363636', '#12317a', '#710a0b', '#113f0b', '#5f2000'],
  ['800', '#2a2a2a', '#0e2660', '#5a0607', '#0a3106', '#4c1800'],
  ['850', '#1f1f1f', '#091b49', '#450304', '#052502', '#3b1100'],
  ['900', '#171717', '#061439', '#360202', '#031c01', '#2e0b00'],
  ['950', '#111111', '#040f2e', '#2b0102', '#021500', '#250800'],
] as const;

type Hue = (typeof hues)[number];
type Step = (typeof steps)[number][0];

/** The primitive scales, each from its lightest step to its darkest. */
export const colorScales = {
  gray: { white: '#ffffff', black: '#000000', ...scale('gray') },
  blue: scale('blue'),
  red: scale('red'),
  green: scale('green'),
  orange: scale('orange'),
};

function scale<Name extends Hue>(hue: Name) {
  // Columns count from the first colour, because the step has been split off the row: 'red' is 2,
  // which picks '#fefbfc' from the first row for the key 'red-050'.
  const column = hues.indexOf(hue);
  return Object.fromEntries(steps.map(([step, ...colors]) => [`${hue}-${step}`, colors[column]])) as Record<
    `${Name}-${Step}`,
    string
  >;
}
