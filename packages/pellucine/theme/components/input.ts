import type { ComponentStyle } from '../ComponentStyle';
import { invalidBorder, roundedField, typedText, underlinedField } from './field';

const focused = { borderWidth: 1, borderColor: '$lightActionBase' };

/** Takes back the frame that the focus brings. */
const focusedUnderlined = { borderWidth: 0, borderBottomWidth: '$1' };

const disabled = { backgroundColor: '$backgroundLight100', borderColor: '$lightBorderStrong' };

const disabledDark = { backgroundColor: '$backgroundLight100', borderColor: '$darkBorderStrong' };

export const Input = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    alignContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '$lightBorderStrong',
    borderRadius: '$md',
    _input: { paddingVertical: 'auto', paddingHorizontal: '$3', overflow: 'hidden' },
    _icon: { color: '$textLight400' },
    ':hover': { borderColor: '$lightBorderStrong' },
    ':focus': { ...focused, ':hover': focused },
    ':disabled': { opacity: 0.3, ...disabled, ':hover': disabled },
    _dark: {
      borderColor: '$darkBorderStrong',
      ':hover': { borderColor: '$darkBorderStrong' },
      ':focus': { borderColor: '$darkActionBase', ':hover': { borderColor: '$darkActionBase' } },
      ':disabled': { opacity: 0.3, ...disabledDark, ':hover': disabledDark },
    },
  },
  variants: {
    size: {
      xl: size('$12', 'xl', 'xl'),
      lg: size('$11', 'lg', 'lg'),
      md: size('$10', 'md', 'sm'),
      sm: size('$9', 'sm', 'xs'),
    },
    variant: {
      outline: {
        ':invalid': invalidBorder('$lightDangerActionBase'),
        _dark: { ':invalid': invalidBorder('$darkDangerActionBase') },
      },
      underlined: {
        ...underlinedField,
        ':focus': { ...focusedUnderlined, ':hover': focusedUnderlined },
      },
      rounded: roundedField,
    },
  },
  defaultProps: { size: 'md', variant: 'outline' },
} satisfies ComponentStyle;

export const InputField = {
  ...typedText,
  base: { ...typedText.base, height: '$full' },
} satisfies ComponentStyle;

export const InputIcon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

export const InputSlot = {
  base: { justifyContent: 'center', alignItems: 'center', ':disabled': { opacity: 0.4 } },
} satisfies ComponentStyle;

export const Textarea = {
  base: {
    width: '$full',
    height: '$24',
    borderWidth: 1,
    borderColor: '$lightBorderStrong',
    borderRadius: '$md',
    ':focus': focused,
    ':disabled': { opacity: 0.3, ...disabled },
    ':invalid': invalidBorder('$lightDangerActionBase'),
  },
  variants: {
    size: {
      sm: { _input: { props: { size: 'sm' } } },
      md: { _input: { props: { size: 'md' } } },
      lg: { _input: { props: { size: 'lg' } } },
      xl: { _input: { props: { size: 'xl' } } },
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

export const TextareaInput = {
  ...typedText,
  base: {
    ...typedText.base,
    padding: '$3',
    textAlignVertical: 'top',
    props: { ...typedText.base.props, multiline: true },
  },
} satisfies ComponentStyle;

function size(height: string, input: string, icon: string) {
  return { height, _input: { props: { size: input } }, _icon: { props: { size: icon } } };
}
