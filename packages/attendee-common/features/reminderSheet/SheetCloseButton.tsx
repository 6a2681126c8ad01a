/*
 * Renders an X as a button; the caller's props are spread last and so override its translated
 * label or hit area.
 */
import { Icon, icons, Pressable } from 'pellucine';
import type { ComponentProps } from 'react';
import { useT } from '../../translations/useT';

export function SheetCloseButton(props: ComponentProps<typeof Pressable>) {
  const t = useT();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={t('Close')} hitSlop={10} {...props}>
      <Icon as={icons.X} size={24} />
    </Pressable>
  );
}
