import type { ComponentStyle } from '../ComponentStyle';

export const FormControl = {
  base: { flexDirection: 'column', _labelAsterisk: { color: '$lightDangerActionBase' } },
  variants: {
    size: {
      sm: size('sm', 'xs'),
      md: size('md', 'sm'),
      lg: size('lg', 'md'),
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

export const FormControlLabel = {
  base: { flexDirection: 'row', alignItems: 'center', marginBottom: '$1' },
} satisfies ComponentStyle;

export const FormControlLabelText = {
  base: { fontFamily: '$medium', color: '$textLight900', _dark: { color: '$textDark50' } },
} satisfies ComponentStyle;

const danger = { color: '$lightDangerActionBase', _dark: { color: '$darkDangerActionBase' } };

export const FormControlError = {
  base: { flexDirection: 'row', alignItems: 'center', marginTop: '$1', gap: '$1' },
} satisfies ComponentStyle;

export const FormControlErrorIcon = {
  base: { ...danger, props: { size: 'sm' } },
} satisfies ComponentStyle;

export const FormControlErrorText = { base: { ...danger, flexShrink: 1 } } satisfies ComponentStyle;

export const FormControlHelper = {
  base: { flexDirection: 'row', alignItems: 'center', marginTop: '$1' },
} satisfies ComponentStyle;

export const FormControlHelperText = {
  base: { color: '$fgLightMuted', _dark: { color: '$fgDarkMuted' }, props: { size: 'xs' } },
} satisfies ComponentStyle;

function size(label: string, error: string) {
  return { _labelText: { props: { size: label } }, _errorText: { props: { size: error } } };
}
