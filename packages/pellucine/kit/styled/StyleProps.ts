/*
 * Builds the types of the style props from the theme's own tokens and aliases, so a token added
 * there is accepted here without an edit. Each style property is paired with its fitting token
 * group, then repeated under its aliases and once more behind every state or platform prefix.
 */
import type { TextStyle } from 'react-native';
import type { aliases } from '../../theme/aliases';
import type { unlistedColors } from '../../theme/colors';
import type { tokens } from '../../theme/tokens';
import type { State } from './states';

type Tokens = typeof tokens;
/**
 * Numeric keys become text too: a key 4 in the group gives "$4".
 */
type Token<Group extends keyof Tokens> = `$${Extract<keyof Tokens[Group], string | number>}`;

type ColorToken = Token<'colors'> | `$${keyof typeof unlistedColors}`;
type SpaceToken = Token<'space'>;

/** Any colour, with autocompletion for the theme's. */
export type Color = ColorToken | (string & {});

type SpaceProperty =
  | `${'padding' | 'margin'}${string}`
  | `${'min' | 'max'}${'Width' | 'Height'}`
  | 'width'
  | 'height'
  | 'gap'
  | 'rowGap'
  | 'columnGap'
  | 'top'
  | 'bottom'
  | 'left'
  | 'right'
  | 'start'
  | 'end'
  | 'inset'
  | 'flexBasis';

/**
 * The first match decides, so `borderTopColor` takes colours and `borderTopWidth` border widths. A
 * property that matches nothing gets `never`, which adds no token to its native values.
 */
type TokenFor<Property> = Property extends 'color' | `${string}Color`
  ? ColorToken
  : Property extends SpaceProperty
    ? SpaceToken
    : Property extends `border${string}Radius`
      ? Token<'radii'>
      : Property extends `border${string}Width`
        ? Token<'borderWidths'>
        : Property extends 'fontFamily'
          ? Token<'fonts'>
          : Property extends 'fontSize'
            ? Token<'fontSizes'>
            : Property extends 'fontWeight'
              ? Token<'fontWeights'>
              : Property extends 'lineHeight'
                ? Token<'lineHeights'>
                : Property extends 'letterSpacing'
                  ? Token<'letterSpacings'>
                  : Property extends 'opacity' | 'shadowOpacity'
                    ? Token<'opacity'>
                    : never;

/** Keeps autocompletion of token names where any string is allowed. */
type Open<Value> = string extends Value ? Exclude<Value, string> | (string & {}) : Value;

type Native = Omit<
  TextStyle,
  'pointerEvents' | 'transformMatrix' | `${'scale' | 'translate'}${'X' | 'Y'}` | 'rotation'
>;

type Full = { [Property in keyof Native]?: Open<Native[Property]> | TokenFor<Property> };
/**
 * An alias takes exactly the values of the property it stands for.
 */
type Short = { [Alias in keyof typeof aliases]?: Full[(typeof aliases)[Alias]] };

type Condition = State | 'android' | 'ios';
/**
 * With the state `active` and the alias `bg`, this yields `$active-bg`, typed like `bg` itself.
 */
type Conditional<Properties> = {
  [Property in keyof Properties as `$${Condition}-${Property & string}`]?: Properties[Property];
};

interface GlobalVariants {
  hardShadow?: '1' | '2' | '3' | '4' | '5';
  softShadow?: '1' | '2' | '3' | '4';
}

/** The style props of every kit component: "$" names a token, "$active-bg" applies while pressed. */
export interface StyleProps extends Full, Short, Conditional<Full>, Conditional<Short>, GlobalVariants {}

/** Props that activate a state. */
export interface StateProps {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isChecked?: boolean;
  isIndeterminate?: boolean;
  isFocused?: boolean;
}
