/*
 * Gives each palette step a role in the interface, once for a light and once for a dark
 * appearance. `light` defines the set of roles and `dark` is typed after it, so a component can
 * read the same path from either. The accent groups come from `onLight` and `onDark`, function
 * declarations that can be called above the place where they stand. They run while this module
 * loads and read `white` or `black`, so the palette has to be destructured before `light` and
 * `dark`.
 */
import { colors } from './colors';

export type SemanticColors = typeof light;

const { cool_gray, warm_gray, white, black } = colors;

export const light = {
  core: {
    foreground: { base: cool_gray['900'], secondary: cool_gray['700'], tertiary: cool_gray['550'] },
    action: {
      base: cool_gray['900'],
      fill: { hover: cool_gray['500_10'], pressed: cool_gray['500_20'] },
      hover: cool_gray['800'],
      pressed: cool_gray['750'],
      focus: cool_gray['500'],
      content: white['100'],
    },
    background: {
      base: warm_gray['100'],
      raised: white['100'],
      sunken: warm_gray['150'],
      contrast: { low: warm_gray['250'], high: warm_gray['750'] },
    },
    scrim: { base: black['40'], light: black['20'], heavy: black['60'] },
    border: { base: warm_gray['900_10'], strong: warm_gray['900_30'] },
  },
  inverse: {
    foreground: { base: white['100'], secondary: white['80'], tertiary: white['60'] },
    action: {
      base: white['100'],
      fill: { hover: cool_gray['500_10'], pressed: cool_gray['500_20'] },
      hover: cool_gray['100'],
      pressed: cool_gray['200'],
      focus: cool_gray['500_50'],
      content: black['100'],
    },
    background: { base: cool_gray['900'], transparent: cool_gray['900_70'] },
  },
  opportunity: onLight('blue'),
  danger: onLight('red'),
  success: onLight('green'),
};

/**
 * A role that `light` has and this lacks, or the other way round, is a type error. Hover and press
 * move the other way along the scale: `core.action` goes 900, 800, 750 in `light` and 100, 250,
 * 300 here.
 */
export const dark: SemanticColors = {
  core: {
    foreground: { base: cool_gray['100'], secondary: cool_gray['300'], tertiary: cool_gray['450'] },
    action: {
      base: cool_gray['100'],
      fill: { hover: cool_gray['500_20'], pressed: cool_gray['500_30'] },
      hover: cool_gray['250'],
      pressed: cool_gray['300'],
      focus: cool_gray['500'],
      content: black['100'],
    },
    background: {
      base: warm_gray['900'],
      raised: warm_gray['850'],
      sunken: warm_gray['950'],
      contrast: { low: warm_gray['700'], high: warm_gray['200'] },
    },
    scrim: { base: black['50'], light: black['30'], heavy: black['70'] },
    border: { base: warm_gray['100_20'], strong: warm_gray['900_40'] },
  },
  inverse: {
    foreground: { base: black['100'], secondary: black['80'], tertiary: black['60'] },
    action: {
      base: black['100'],
      fill: { hover: cool_gray['500_20'], pressed: cool_gray['500_30'] },
      hover: cool_gray['900'],
      pressed: cool_gray['800'],
      focus: cool_gray['500_50'],
      content: white['100'],
    },
    background: { base: cool_gray['100'], transparent: cool_gray['100_70'] },
  },
  opportunity: onDark('blue'),
  danger: onDark('red'),
  success: onDark('green'),
};

type Accent = 'blue' | 'red' | 'green';

/**
 * Hover and press go up the scale from the base: 550, 700, 800. What this returns is part of
 * `SemanticColors`, so a role added here is needed in `onDark` too.
 */
function onLight(hue: Accent) {
  // A union of three scales: a step that is read below has to exist in each of them.
  const scale = colors[hue];
  return {
    base: scale['550'],
    fill: { hover: scale['500_10'], pressed: scale['500_20'] },
    hover: scale['700'],
    pressed: scale['800'],
    focus: scale['500'],
    content: white['100'],
    contrast: { low: scale['350'], high: scale['650'] },
    foreground: scale['600'],
    static: scale['500'],
  };
}

/**
 * Mirrors `onLight`: 450, 300, 200 go down the scale, and `contrast` swaps 350 and 650. `focus`
 * and `static` stay at 500 in both.
 */
function onDark(hue: Accent) {
  const scale = colors[hue];
  return {
    base: scale['450'],
    fill: { hover: scale['500_20'], pressed: scale['500_40'] },
    hover: scale['300'],
    pressed: scale['200'],
    focus: scale['500'],
    content: black['100'],
    contrast: { low: scale['650'], high: scale['350'] },
    foreground: scale['400'],
    static: scale['500'],
  };
}
