import type { ComponentStyle } from '../ComponentStyle';

const thickness = { sm: '$1', md: 5, lg: '$1.5' };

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
  compoundVariants: Object.entries(thickness).flatMap(([size, track]) => [
    {
      when: { orientation: 'horizontal', size },
      rules: { _track: { height: track, flexDirection: 'row' } },
    },
    {
      when: { orientation: 'horizontal', size, isReversed: true },
      rules: { _track: { height: track, flexDirection: 'row-reverse' } },
    },
    {
      when: { orientation: 'vertical', size },
      rules: { _track: { width: track, flexDirection: 'column-reverse' } },
    },
    {
      when: { orientation: 'vertical', size, isReversed: true },
      rules: { _track: { width: track, flexDirection: 'column' } },
    },
  ]),
  defaultProps: { size: 'md', orientation: 'horizontal' },
} satisfies ComponentStyle;

export const RangeSlider = Slider;

export const SliderTrack = {
  base: { overflow: 'hidden', borderRadius: '$full', backgroundColor: '$backgroundLight300' },
} satisfies ComponentStyle;

export const SliderFilledTrack = {
  base: { backgroundColor: '$lightActionBase', ':disabled': { opacity: 0.4 } },
} satisfies ComponentStyle;

const white = { backgroundColor: 'white' };
const accent = { backgroundColor: '$primary400' };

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
