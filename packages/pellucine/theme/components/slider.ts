/*
 * Styles sliders with one thumb or two. Orientation sets which side of the track and of its filled
 * part is stretched, while the track's thickness and direction depend on several variants at once
 * and therefore come from compound variants that `tracks` generates. The thumb's measures depend
 * on the size alone.
 */
import type { ComponentStyle } from '../ComponentStyle';

/**
 * The entries of `isReversed` are empty because its whole effect lies in the compound variants.
 * Six calls of `tracks` give twelve of them.
 */
export const Slider = {
  base: { justifyContent: 'center', alignItems: 'center' },
  variants: {
    orientation: {
      horizontal: { width: '$full', _track: { width: '$full' }, _filledTrack: { height: '$full' } },
      vertical: { height: '$full', _track: { height: '$full' }, _filledTrack: { width: '$full' } },
    },
    isReversed: { true: {}, false: {} },
    size: {
      sm: { _thumb: { height: '$4', width: '$4' } },
      md: { _thumb: { height: '$5', width: '$5' } },
      lg: { _thumb: { height: '$6', width: '$6' } },
    },
  },
  compoundVariants: [
    ...tracks('horizontal', 'sm', '$1'),
    ...tracks('horizontal', 'md', 5),
    ...tracks('horizontal', 'lg', '$1.5'),
    ...tracks('vertical', 'sm', '$1'),
    ...tracks('vertical', 'md', 5),
    ...tracks('vertical', 'lg', '$1.5'),
  ],
  defaultProps: { size: 'md', orientation: 'horizontal' },
} satisfies ComponentStyle;

export const RangeSlider = Slider;

function tracks(
  orientation: 'horizontal' | 'vertical',
  size: string,
  thickness: string | number,
): NonNullable<ComponentStyle['compoundVariants']> {
  // A vertical track runs as `column-reverse`, which puts the start at the bottom; reversing it
  // gives `column`, with the start at the top.
  const [across, direction, reversed] =
    orientation === 'horizontal' ? ['height', 'row', 'row-reverse'] : ['width', 'column-reverse', 'column'];
  // A reversed slider matches both entries, so the second must win on the direction. It leaves out
  // the thickness, which still comes from the first: horizontal and `md` gives a height of 5 and
  // then `row-reverse`.
  return [
    { when: { orientation, size }, rules: { _track: { [across]: thickness, flexDirection: direction } } },
    { when: { orientation, size, isReversed: true }, rules: { _track: { flexDirection: reversed } } },
  ];
}

export const SliderTrack = {
  base: { overflow: 'hidden', borderRadius: '$full', backgroundColor: '$backgroundLight300' },
} satisfies ComponentStyle;

export const SliderFilledTrack = {
  base: { backgroundColor: '$lightActionBase', ':disabled': { opacity: 0.4 } },
} satisfies ComponentStyle;

const white = { backgroundColor: 'white' };
const accent = { backgroundColor: '$primary400' };

/**
 * Each state names the resting colour again, so a light thumb stays white throughout; in the dark
 * only a disabled one differs.
 */
export const SliderThumb = {
  base: {
    ...white,
    borderWidth: 1,
    borderColor: '$light400',
    position: 'absolute',
    borderRadius: '$full',
    ':focus': white,
    ':active': white,
    ':hover': white,
    ':disabled': white,
    _dark: {
      ...accent,
      ':focus': accent,
      ':active': accent,
      ':hover': accent,
      ':disabled': { backgroundColor: '$primary500' },
    },
  },
  defaultProps: { hardShadow: '5' },
} satisfies ComponentStyle;

export const SliderThumbInteraction = {
  base: { position: 'absolute', borderRadius: '$full' },
} satisfies ComponentStyle;

/**
 * Both range thumbs are this one object, so they cannot differ without a copy.
 */
const rangeThumb = {
  base: {
    position: 'absolute',
    borderRadius: '$full',
    backgroundColor: '$primary500',
    ':active': { backgroundColor: '$primary600' },
    ':disabled': { backgroundColor: '$primary500' },
  },
  defaultProps: { hardShadow: '1' },
} satisfies ComponentStyle;

export const RangeSliderLeftThumb = rangeThumb;
export const RangeSliderRightThumb = rangeThumb;
