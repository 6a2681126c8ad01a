/*
 * Draws the pill shared by categories and subcategories, and leaves the meaning of a press and of
 * the accessibility state to the caller.
 */
import { Pressable, Text } from 'pellucine';
import type { AccessibilityState } from 'react-native';

interface Props {
  name: string;
  size: 'md' | 'lg';
  /**
   * The border is 1 wide either way and merely turns white, so a change of selection doesn't shift
   * the neighbouring pills.
   */
  isOutlined: boolean;
  accessibilityState: AccessibilityState;
  onPress: () => void;
}

export function InterestPill({ name, size, isOutlined, accessibilityState, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      accessibilityState={accessibilityState}
      onPress={onPress}
      maxWidth="$full"
      bg="$white"
      borderWidth={1}
      borderColor={isOutlined ? '#161719' : '$white'}
      borderRadius="$full"
      px="$3"
      py={size === 'lg' ? '$3' : '$2'}
      $active-opacity={0.7}
    >
      <Text size={size === 'lg' ? 'md' : 'sm'} fontFamily="$medium" textAlign="center">{` ${name} `}</Text>
    </Pressable>
  );
}
