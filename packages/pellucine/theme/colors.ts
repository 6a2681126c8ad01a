/*
 * Builds the flat list of colour names that the theme offers, from three sources: semantic design
 * tokens, steps of the colour scales, and fixed hex values. `steps` turns a scale into named
 * entries while the module loads, so `allSteps` has to stand above its first use. The three groups
 * are spread into `colors`, where a later group would win if two had the same key.
 * `unlistedColors` then picks from the result under further names and stays out of the list.
 */
import { colorScales } from '../tokens/colorScales';
import { designTokens } from '../tokens/designTokens';

const { light, dark } = designTokens.semantic.colors;

/**
 * Several names can share one token: `bgLightBase` and `backgroundLightError` are both `bg-base`,
 * so a change to that token shows in both. The word at the end of a name doesn't tell the token
 * either: `backgroundLightWarning` is `bg-sunken`, which `unlistedColors` relies on for
 * `bgLightSunken`.
 */
const semanticColors = {
  lightActionBase: light.core.action['action-base'].value,
  lightActionContent: light.core.action['action-content'].value,
  lightActionPress: light.core.action['action-press'].value,
  lightActionPressFill: light.core.action['action-press-fill'].value,
  lightInverseBase: light.core.inverse['inverse-base'].value,
  fgLightInverseBase: light.core.inverse['inverse-base'].value,
  lightInverseActionPress: light.core.inverse['inverse-action-press'].value,
  darkActionBase: dark.core.action['action-base'].value,
  fgDarkInverseBase: dark.core.inverse['inverse-base'].value,
  bgLightScrim: light.core.bg['bg-scrim'].value,
  bgLightBase: light.core.bg['bg-base'].value,
  backgroundLightError: light.core.bg['bg-base'].value,
  bgDarkBase: dark.core.bg['bg-base'].value,
  backgroundDarkError: dark.core.bg['bg-base'].value,
  bgLightRaised: light.core.bg['bg-raised'].value,
  backgroundLightSuccess: light.core.bg['bg-raised'].value,
  bgDarkRaised: dark.core.bg['bg-raised'].value,
  backgroundDarkSuccess: dark.core.bg['bg-raised'].value,
  backgroundLightWarning: light.core.bg['bg-sunken'].value,
  backgroundDarkWarning: dark.core.bg['bg-sunken'].value,
  backgroundLightInfo: light.core.bg['bg-lo-contrast'].value,
  backgroundDarkInfo: dark.core.bg['bg-lo-contrast'].value,
  backgroundLightMuted: light.core.bg['bg-hi-contrast'].value,
  backgroundDarkMuted: dark.core.bg['bg-hi-contrast'].value,
  fgLightBase: light.core.fg['fg-base'].value,
  fgDarkBase: dark.core.fg['fg-base'].value,
  fgLightMuted: light.core.fg['fg-muted'].value,
  fgDarkMuted: dark.core.fg['fg-muted'].value,
  lightBorderBase: light.core.border['border-base'].value,
  darkBorderBase: dark.core.border['border-base'].value,
  lightBorderStrong: light.core.border['border-strong'].value,
  borderLightStrong: light.core.border['border-strong'].value,
  darkBorderStrong: dark.core.border['border-strong'].value,
  borderDarkStrong: dark.core.border['border-strong'].value,
  lightDangerActionBase: light.accent.danger['action-base'].value,
  darkDangerActionBase: dark.accent.danger['action-base'].value,
};

/**
 * `as const` keeps the steps as literal types, from which `Step` and the exact key names are
 * derived.
 */
const allSteps = ['50', '100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;

/**
 * `primary`, `error` and `success` are second names for orange, red and green, so `primary500`
 * equals `orange500`. They have only the steps listed here: there is a `success900` but no
 * `primary900`.
 */
const primitiveColors = {
  white: designTokens.primitives.colors.gray.white.value,
  black: designTokens.primitives.colors.gray.black.value,
  ...steps('gray', 'gray', allSteps),
  ...steps('blue', 'blue', allSteps),
  ...steps('green', 'green', allSteps),
  ...steps('orange', 'orange', allSteps),
  ...steps('red', 'red', allSteps),
  ...steps('primary', 'orange', ['200', '300', '400', '500', '600', '700', '800']),
  ...steps('error', 'red', ['200', '300', '400', '500', '600', '700']),
  ...steps('success', 'green', ['200', '300', '400', '500', '600', '700', '800', '900']),
};

/**
 * Not tied to any token: a change to the design tokens leaves these as they are. Many values occur
 * under several names, such as `#A3A3A3` for `textLight400`, `textDark400` and `borderDark400`,
 * and each has to be changed by itself. The series have gaps, so look up a step before you refer
 * to it: `textDark` goes from 200 to 400 and then to 800.
 */
const literalColors = {
  bgLightInverseBase: '#161719',
  lightTertiary: '#696C71',
  yellow500: '#eab308',
  warning300: '#fdba74',
  warning400: '#fb923c',
  warning500: '#f97316',
  warning600: '#ea580c',
  warning700: '#c2410c',
  info300: '#7dd3fc',
  info400: '#38bdf8',
  info500: '#0ea5e9',
  info600: '#0284c7',
  info700: '#0369a1',
  light400: '#a8a29e',
  light700: '#44403c',
  light800: '#292524',
  secondary200: '#DADADA',
  secondary300: '#B0B0B0',
  secondary400: '#737373',
  secondary500: '#5F5F5F',
  secondary600: '#525252',
  secondary700: '#404040',
  textLight0: '#FCFCFC',
  textLight50: '#F5F5F5',
  textLight400: '#A3A3A3',
  textLight500: '#8C8C8C',
  textLight600: '#737373',
  textLight700: '#525252',
  textLight800: '#404040',
  textLight900: '#262626',
  textDark0: '#FCFCFC',
  textDark50: '#F5F5F5',
  textDark100: '#E5E5E5',
  textDark200: '#DBDBDB',
  textDark400: '#A3A3A3',
  textDark800: '#404040',
  borderDark400: '#A3A3A3',
  borderDark500: '#8C8C8C',
  borderDark600: '#737373',
  borderDark700: '#525252',
  borderDark800: '#404040',
  borderLight200: '#DBDBDB',
  borderLight300: '#D4D4D4',
  borderLight400: '#A3A3A3',
  borderLight500: '#8C8C8C',
  backgroundDark0: '#FCFCFC',
  backgroundDark100: '#F1F1F1',
  backgroundDark200: '#DBDBDB',
  backgroundDark400: '#A3A3A3',
  backgroundDark500: '#8C8C8C',
  backgroundDark600: '#737373',
  backgroundDark700: '#525252',
  backgroundDark800: '#404040',
  backgroundDark900: '#262626',
  backgroundDark950: '#171717',
  backgroundLight0: '#FCFCFC',
  backgroundLight50: '#F5F5F5',
  backgroundLight100: '#F1F1F1',
  backgroundLight200: '#DBDBDB',
  backgroundLight300: '#D4D4D4',
  backgroundLight400: '#A3A3A3',
  backgroundLight500: '#8C8C8C',
  backgroundLight700: '#525252',
  backgroundLight800: '#404040',
  backgroundLight900: '#262626',
  backgroundLight950: '#171717',
};

/** Features read the list of these keys: keep it to the colours that they may offer. */
export const colors = { ...semanticColors, ...primitiveColors, ...literalColors };

/** Colours that screens name and the theme's own list lacks. */
export const unlistedColors = {
  transparent: 'transparent',
  bgRaised: colors.bgLightRaised,
  bgLightSunken: colors.backgroundLightWarning,
  textLink: colors.blue600,
  gray: colors.gray400,
};

/**
 * Each is both a key of `colorScales` and the prefix of the keys within that scale.
 */
type Hue = 'gray' | 'blue' | 'green' | 'orange' | 'red';
type Step = (typeof allSteps)[number];

/**
 * Names the taken steps of a scale. With `primary`, `orange` and `200`, the key `primary200` gets
 * the value of `orange-200`. The scales write steps with three digits, so `50` is looked up as
 * `gray-050` while the result is called `gray50`.
 */
function steps<Name extends string, Taken extends Step>(name: Name, hue: Hue, taken: readonly Taken[]) {
  // Widened because the keys are put together at run time. The compiler therefore can't tell when
  // a step is absent from the scale; its name would then hold `undefined`.
  const scale: Record<string, string> = colorScales[hue];
  // `Object.fromEntries` knows its keys only as strings. The assertion brings back the exact
  // names, so that a misspelt colour is a type error.
  return Object.fromEntries(
    taken.map(step => [name + step, scale[`${hue}-${step.padStart(3, '0')}`]]),
  ) as Record<`${Name}${Taken}`, string>;
}
