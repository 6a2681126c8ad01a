import { useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, type IconComponent, icons, Text } from 'pellucine';
import type { ReactNode } from 'react';

export interface ActionItemProps {
  title: string;
  leftIcon?: IconComponent;
  /** Stands before the chevron, if there is one. */
  rightContent?: ReactNode;
  /** Without it the row is plain text. */
  onPress?: () => void;
  /** The row leads to another screen, and shows so with a chevron. */
  isLink?: boolean;
  disabled?: boolean;
  /** False for what is announced, but not built yet. */
  isFeatureAvailable?: boolean;
  accessibilityHint?: string;
}

/** A row of the account's menus. */
export function ActionItem({
  title,
  leftIcon,
  rightContent,
  onPress,
  isLink = false,
  disabled = false,
  isFeatureAvailable = true,
  accessibilityHint,
}: ActionItemProps) {
  const t = useT();
  const isDisabled = disabled || !isFeatureAvailable;
  const color = isDisabled ? '$lightTertiary' : '$fgLightBase';
  return (
    <Button
      variant="link"
      w="$full"
      minHeight={48}
      px="$0"
      gap="$3"
      justifyContent="flex-start"
      borderRadius="$sm"
      $disabled-opacity={1}
      disabled={isDisabled || !onPress}
      accessibilityRole={onPress || !isFeatureAvailable ? 'button' : 'text'}
      accessibilityLabel={isLink && isFeatureAvailable ? t('Navigate to {title}', { title }) : undefined}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
    >
      {leftIcon && <ButtonIcon as={leftIcon} color={color} />}
      <ButtonText flex={1} textAlign="left" fontFamily="$regular" color={color}>
        {title}
      </ButtonText>
      {rightContent}
      {!isFeatureAvailable && (
        <Text size="sm" color="$lightTertiary" maxFontSizeMultiplier={1.3}>
          {t('Coming soon')}
        </Text>
      )}
      {isLink && isFeatureAvailable && <ButtonIcon as={icons.ChevronRight} color={color} />}
    </Button>
  );
}
