/*
 * Styles the spinner and the progress bar; the bar's track clips its filled part with `overflow:
 * 'hidden'`, and each size changes only the height.
 */
import type { ComponentStyle } from '../ComponentStyle';

export const Spinner = {
  base: { props: { color: '$black' }, _dark: { props: { color: '$primary400' } } },
} satisfies ComponentStyle;

export const Progress = {
  base: {
    width: '$full',
    overflow: 'hidden',
    borderRadius: '$full',
    backgroundColor: '$backgroundLight200',
  },
  variants: {
    size: {
      xs: { height: '$1' },
      sm: { height: '$1.5' },
      md: { height: '$2' },
      lg: { height: '$3' },
      xl: { height: '$4' },
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

/**
 * Takes its height from the track, so the sizes need to be set in one place only; no width is
 * given here.
 */
export const ProgressFilledTrack = {
  base: {
    height: '$full',
    borderRadius: '$full',
    backgroundColor: '$primary400',
    _dark: { backgroundColor: '$primary400' },
  },
} satisfies ComponentStyle;
