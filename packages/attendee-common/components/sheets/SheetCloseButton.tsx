import { Icon, type IconComponent, icons, Pressable } from 'pellucine';
import type { ComponentProps } from 'react';
import { useT } from '../../translations/useT';

interface SheetCloseButtonProps extends ComponentProps<typeof Pressable> {
  icon?: IconComponent;
  color?: string;
}

export function SheetCloseButton({ icon = icons.X, color, ...props }: SheetCloseButtonProps) {
  const t = useT();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={t('Close')} hitSlop={10} {...props}>
      <Icon as={icon} size={24} color={color} />
    </Pressable>
  );
}
