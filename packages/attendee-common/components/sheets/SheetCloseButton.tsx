/*
 * Renders an icon button that asks the overlay around it to close, through the `requestClose` it
 * gets from `useOverlay`.
 */
import { Icon, type IconComponent, icons, Pressable, useOverlay } from 'pellucine';
import type { ComponentProps } from 'react';
import { useT } from '../../translations/useT';

/**
 * Without `onPress`, because the remaining props are spread after the button's own and would
 * replace the closing.
 */
interface SheetCloseButtonProps extends Omit<ComponentProps<typeof Pressable>, 'onPress'> {
  icon?: IconComponent;
  color?: string;
}

/** Closes the sheet around it, as a tap beside the sheet does. */
export function SheetCloseButton({
  icon = icons.X,
  color,
  accessibilityLabel,
  ...props
}: SheetCloseButtonProps) {
  const t = useT();
  const { requestClose } = useOverlay();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? t('Close')}
      hitSlop={10}
      onPress={() => requestClose()}
      {...props}
    >
      <Icon as={icon} size={24} color={color} />
    </Pressable>
  );
}
