/*
 * Builds a message box with the role `alert`, and the text and icon that go in it. The box owns a
 * scope; text and icon each name that scope and their own part of it, `_text` or `_icon`.
 */
import { Text, View } from 'react-native';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';

interface AlertVariants {
  action?: 'error' | 'warning' | 'success' | 'info' | 'muted';
  variant?: 'solid' | 'outline' | 'accent';
}

/**
 * Has to come before the `styled` calls, which read it while the module loads.
 */
const AlertScope = createScope();

export const Alert = styled<typeof View, AlertVariants>(View, 'Alert', {
  scope: AlertScope,
  props: { accessibilityRole: 'alert' },
});

export const AlertText = styled<typeof Text, TextVariants>(Text, 'AlertText', {
  on: 'Text',
  part: [AlertScope, '_text'],
});

export const AlertIcon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'AlertIcon', {
  on: 'BaseIcon',
  part: [AlertScope, '_icon'],
});
