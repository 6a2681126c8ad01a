/*
 * Builds a small label from a box, a text and an icon. The box owns the scope, and the other two
 * tie themselves to it by their part keys, `_text` and `_icon`.
 */
import { Text, View } from 'react-native';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';

interface BadgeVariants {
  action?: 'error' | 'warning' | 'success' | 'info' | 'muted';
  variant?: 'solid' | 'outline';
  size?: 'sm' | 'md' | 'lg';
}

/**
 * Shared by the three calls below, which read it as the module loads.
 */
const BadgeScope = createScope();

export const Badge = styled<typeof View, BadgeVariants>(View, 'Badge', { scope: BadgeScope });

export const BadgeText = styled<typeof Text, TextVariants>(Text, 'BadgeText', {
  on: 'Text',
  part: [BadgeScope, '_text'],
});

export const BadgeIcon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'BadgeIcon', {
  on: 'BaseIcon',
  part: [BadgeScope, '_icon'],
});
