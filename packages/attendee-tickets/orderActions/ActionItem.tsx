import { HStack, type IconComponent, icons, Pressable, Text } from 'pellucine';
import type { ReactNode } from 'react';

export interface ActionItemProps {
  title: string;
  IconComponent: IconComponent;
  onPress: () => void;
  /** Stands at the right end; a chevron without it. */
  rightContent?: ReactNode;
}

export const createActionItem = (
  title: string,
  IconComponent: IconComponent,
  onPress: () => void,
  rightContent?: ReactNode,
): ActionItemProps => ({ title, IconComponent, onPress, rightContent });

/** One row of what can be done with an order. */
export function ActionItem({ title, IconComponent, onPress, rightContent }: ActionItemProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <HStack alignItems="center" space="md" style={{ paddingVertical: 22 }}>
        <IconComponent color={INK} size={24} />
        <Text flex={1}>{title}</Text>
        {rightContent ?? <icons.ChevronRight color={INK} size={24} />}
      </HStack>
    </Pressable>
  );
}

const INK = '#111111';
