/**
 * Keeps the palette as a table with a row for each step and a column for each hue, and reads
 * scales out of it by column. The order of `hues` is the order of the colours in each row, so a
 * hue that is added or moved here needs the same change in every row of `steps`; otherwise colours
 * end up under the wrong name. `colors` joins these scales with translucent variants written out
 * by hand, while white and black consist of such variants and the full colour alone.
 */
const hues = [
  'cool_gray',
  'warm_gray',
  'red',
  'orange',
  'quorvia_green',
  'green',
  'matcha_green',
  'blue',
  'pink',
] as const;

// biome-ignore format: a table reads better in rows
const steps = [
  ['050', '#f9f9f9', '#f9f9f9', '#fff4f4', '#fff4f1', '#ebfdce', '#e4ffe4', '#f6fce8', '#f2f9ff', '#fff1f8'],
  ['100', '#f5f5f5', '#f5f5f0', '#ffeff0', '#ffefeb', '#dfffaa', '#d8ffd8', '#edf7d2', '#e5f3ff', '#ffe4f3'],
  ['150', '#eaeaea', '#eceae3', '#ffe7e7', '#ffe7e2', '#ceff58', '#c2fec3', '#e1f0b9', '#d6edff', '#ffd3ed'],
  ['200', '#dedede', '#e2ded5', '#ffdadc', '#ffddd6', '#c3f723', '#9dfb9f', '#d2e59b', '#c4e3ff', '#fdbce3'],
  ['250', '#cecfcc', '#d6cec1', '#fecaca', '#ffc9c0', '#baeb29', '#75f47a', '#c0d87e', '#afdaff', '#fba2d7'],
  ['300', '#bfbfc1', '#c8beb1', '#feb4b5', '#ffb4a8', '#aedc27', '#54e85f', '#acc961', '#97cdff', '#f987c8'],
  ['350', '#aeafb1', '#b8ada1', '#fe9b9b', '#ff9c8c', '#9fca23', '#31d745', '#96b748', '#7dbdff', '#f667b5'],
  ['400', '#9c9ea1', '#a79c90', '#fe7c7c', '#ff7e65', '#8fb61e', '#16c338', '#7fa333', '#5ea9ff', '#f0419c'],
  ['450', '#8b8d91', '#958b80', '#fd5152', '#ff5e30', '#7c9f12', '#00ac31', '#67891f', '#3490ff', '#e30078'],
  ['500', '#7a7c81', '#847b70', '#fb2527', '#e04500', '#688700', '#00912b', '#4c6d00', '#0075ff', '#c3005e'],
  ['550', '#696c71', '#736a61', '#cc0d11', '#ba3700', '#556e00', '#007725', '#3c5800', '#005dd4', '#a3004a'],
  ['600', '#595c61', '#635b53', '#a80508', '#992b00', '#445a00', '#00601e', '#2f4600', '#0049ad', '#87003b'],
  ['650', '#4a4d52', '#534c45', '#8a0305', '#7d2100', '#374800', '#004e18', '#243600', '#00398c', '#6f002f'],
  ['700', '#3d3f43', '#443e38', '#700203', '#661900', '#2b3a00', '#003e13', '#1b2900', '#002c6f', '#590025'],
  ['750', '#313337', '#37322d', '#5c0102', '#531300', '#222e00', '#00320e', '#141f00', '#002154', '#47001d'],
  ['800', '#25272b', '#2b2622', '#4c0101', '#430e00', '#1b2500', '#00280a', '#0e1700', '#00183f', '#380016'],
  ['850', '#1d1e21', '#211d1a', '#3e0101', '#370a00', '#151f00', '#002108', '#0a1200', '#00122f', '#2c0011'],
  ['900', '#161719', '#191613', '#350001', '#2f0700', '#111900', '#001b06', '#060d00', '#000d22', '#23000e'],
  ['950', '#121316', '#161310', '#2c0001', '#280500', '#0c1300', '#001504', '#030800', '#000918', '#1b000a'],
] as const;

/** Colour scales by hue and step; "500_20" is a colour at 20 per cent. */
export const colors = {
  cool_gray: {
    ...scale('cool_gray'),
    '100_70': '#f5f5f5b3',
    '500_10': '#7a7c811a',
    '500_20': '#7a7c8133',
    '500_30': '#7a7c814d',
    '500_50': '#7a7c8180',
    '900_40': '#9c9ea166',
    '900_70': '#9c9ea1b3',
  },
  warm_gray: {
    ...scale('warm_gray'),
    '100_20': '#f5f5f033',
    '900_10': '#a79c901a',
    '900_30': '#a79c904d',
    '900_40': '#a79c9066',
  },
  red: { ...scale('red'), '500_10': '#fb25271a', '500_20': '#fb252733', '500_40': '#fb252766' },
  orange: scale('orange'),
  quorvia_green: scale('quorvia_green'),
  green: { ...scale('green'), '500_10': '#00912b1a', '500_20': '#00912b33', '500_40': '#00912b66' },
  matcha_green: scale('matcha_green'),
  blue: { ...scale('blue'), '500_10': '#0075ff1a', '500_20': '#0075ff33', '500_40': '#0075ff66' },
  pink: scale('pink'),
  white: { '60': '#ffffff99', '80': '#ffffffcc', '100': '#ffffff' },
  black: {
    '20': '#00000033',
    '30': '#0000004d',
    '40': '#00000066',
    '50': '#00000080',
    '60': '#00000099',
    '70': '#000000b3',
    '80': '#000000cc',
    '100': '#000000',
  },
};

/**
 * Derived from the table's header, so a hue that isn't listed there fails to compile when passed
 * to `scale`.
 */
type Hue = (typeof hues)[number];
/**
 * The first cell of each row. `as const` on the table keeps these as literals instead of plain
 * strings.
 */
type Step = (typeof steps)[number][0];

/**
 * Picks one column: "red" has index 2, so its step "500" is "#fb2527". Being a function
 * declaration, it can be called by `colors` further up, but `hues` and `steps` have to be
 * initialised before that.
 */
function scale(hue: Hue) {
  const column = hues.indexOf(hue);
  // Taking the step off first makes the rest of the row line up with `hues`. The cast restores the
  // keys that `Object.fromEntries` widens to strings, so it would also hide a colour absent from a
  // row. JavaScript lists integer-like keys first, so looping over a scale yields "050" after
  // "950".
  return Object.fromEntries(steps.map(([step, ...row]) => [step, row[column]])) as Record<Step, string>;
}
