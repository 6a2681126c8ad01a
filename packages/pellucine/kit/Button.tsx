import { Pressable, Text, View } from 'react-native';
import { IconDrawing, type IconVariants } from './Icon';
import { SpinnerDrawing } from './Spinner';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';
import type { Space } from './VStack';

type ButtonSize = 'sm' | 'md' | 'lg' | 'xl';

interface ButtonVariants {
  size?: ButtonSize;
  variant?: 'solid' | 'outline' | 'link';
  /** Accepted, and changes nothing: buttons have one action colour. */
  action?: 'primary' | 'secondary' | 'positive' | 'negative';
}

interface ButtonGroupVariants {
  /** The size of every button in the group that has none of its own. */
  size?: ButtonSize;
  space?: Space;
  /** Leaves no gap between the buttons. */
  isAttached?: boolean;
}

const GroupScope = createScope();
const ButtonScope = createScope();

export const ButtonGroup = styled<typeof View, ButtonGroupVariants>(View, 'ButtonGroup', {
  scope: GroupScope,
});

export const Button = styled<typeof Pressable, ButtonVariants>(Pressable, 'Button', {
  part: [GroupScope, '_button'],
  scope: ButtonScope,
  pressable: true,
  props: { accessibilityRole: 'button' },
});

export const ButtonText = styled<typeof Text, TextVariants>(Text, 'ButtonText', {
  on: 'Text',
  part: [ButtonScope, '_text'],
});

export const ButtonIcon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'ButtonIcon', {
  on: 'BaseIcon',
  part: [ButtonScope, '_icon'],
});

export const ButtonSpinner = styled(SpinnerDrawing, 'ButtonSpinner', {
  on: 'Spinner',
  part: [ButtonScope, '_spinner'],
});
