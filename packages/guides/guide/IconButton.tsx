/*
 * Draws an icon as a button and by default widens its touch area towards a minimum size.
 */
import { type IconComponent, icons, PellucineIcon, Pressable } from 'pellucine';
import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'children'> {
  icon: IconComponent;
  iconSize: number;
  iconColor: string;
  accessibilityLabel: string;
}

/**
 * The slop is added on each side: an icon of 24 gets (44 - 24) / 2 = 10 all around, 44 in total.
 * Props of the caller are spread last and override it.
 */
export function IconButton({ icon, iconSize, iconColor, ...pressable }: Props) {
  return (
    <Pressable accessibilityRole="button" hitSlop={(MIN_TOUCH_TARGET - iconSize) / 2} {...pressable}>
      <PellucineIcon as={icon} size={iconSize} color={iconColor} />
    </Pressable>
  );
}

export const heartIcon = (isSaved: boolean | undefined) =>
  isSaved ? icons.custom.ToggleHeartOn : icons.custom.ToggleHeartOff;

export const MIN_TOUCH_TARGET = 44;
