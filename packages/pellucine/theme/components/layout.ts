import type { ComponentStyle } from '../ComponentStyle';
import { gaps } from './gaps';

/** What only holds other things draws nothing of its own. */
const plain = {} satisfies ComponentStyle;

export const Box = plain;
export const View = plain;
export const Pressable = plain;
export const ScrollView = plain;
export const FlatList = plain;
export const SectionList = plain;
export const VirtualizedList = plain;
export const KeyboardAvoidingView = plain;
export const SafeAreaView = plain;
export const InputAccessoryView = plain;
export const StatusBar = plain;

export const RefreshControl = {
  base: { props: { tintColor: '$black' } },
} satisfies ComponentStyle;

export const Center = {
  base: { alignItems: 'center', justifyContent: 'center' },
} satisfies ComponentStyle;

export const HStack = {
  base: { flexDirection: 'row' },
  variants: { space: gaps, reversed: { true: { flexDirection: 'row-reverse' } } },
} satisfies ComponentStyle;

export const VStack = {
  base: { flexDirection: 'column' },
  variants: { space: gaps, reversed: { true: { flexDirection: 'column-reverse' } } },
} satisfies ComponentStyle;

export const Divider = {
  base: { backgroundColor: '$lightBorderBase', _dark: { backgroundColor: '$darkBorderBase' } },
  variants: {
    orientation: {
      vertical: { width: '$px', height: '$full' },
      horizontal: { height: '$px', width: '$full' },
    },
  },
  defaultProps: { orientation: 'horizontal' },
} satisfies ComponentStyle;

export const Card = {
  base: { borderRadius: '$md' },
  variants: {
    size: {
      sm: { padding: '$3' },
      md: { padding: '$4' },
      lg: { padding: '$6' },
    },
    variant: {
      elevated: { backgroundColor: '$bgLightRaised' },
      outline: { borderWidth: '$1', borderColor: '$lightBorderBase' },
      filled: { backgroundColor: '$backgroundLightWarning' },
      ghost: {},
    },
  },
  defaultProps: { size: 'md', variant: 'elevated' },
} satisfies ComponentStyle;
