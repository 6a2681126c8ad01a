/*
 * Draws a section title, with an optional icon before it, that screen readers announce as a
 * header.
 */
import { HStack, type IconComponent, PellucineIcon, Text } from 'pellucine';
import { Platform } from 'react-native';

export function IntroductionHeading({ text, icon }: { text: string; icon?: IconComponent }) {
  // Android gets larger and bolder text than the other platforms.
  const isAndroid = Platform.OS === 'android';
  return (
    <HStack space="sm" alignItems="center">
      {icon && <PellucineIcon testID="introduction-heading-icon" as={icon} />}
      <Text
        accessibilityRole="header"
        size={isAndroid ? 'lg' : 'md'}
        fontFamily={isAndroid ? '$bold' : '$medium'}
        flexShrink={1}
      >
        {text}
      </Text>
    </HStack>
  );
}
