/*
 * Draws underlined text, with an optional icon before it, as a link that calls onPress.
 */
import { HStack, Pressable, Text } from 'pellucine';
import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

interface Props {
  text: string;
  onPress: () => void;
  /** Stands before the text. */
  icon?: ReactNode;
  /**
   * Widens the area that takes presses beyond the visible link, without changing the layout.
   */
  hitSlop?: PressableProps['hitSlop'];
}

/**
 * At least 44 by 44, so that a short text is still easy to hit.
 */
export function LinkButton({ text, onPress, icon, hitSlop }: Props) {
  return (
    <Pressable
      accessibilityRole="link"
      onPress={onPress}
      hitSlop={hitSlop}
      minWidth={44}
      minHeight={44}
      py="$3"
      justifyContent="center"
    >
      <HStack space="sm" alignItems="center" justifyContent="center">
        {icon}
        <Text underline flexShrink={1}>
          {text}
        </Text>
      </HStack>
    </Pressable>
  );
}
