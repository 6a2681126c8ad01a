import { Divider, Pressable, Text } from 'pellucine';
import type { ReactNode } from 'react';

interface LocationRowProps {
  label: string;
  onPress: () => void;
  /** The label with parts set apart; without it the label stands as it is. */
  children?: ReactNode;
}

export function LocationRow({ label, onPress, children = label }: LocationRowProps) {
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        py="$3"
        $active-bg="$lightActionPressFill"
        onPress={onPress}
      >
        <Text>{children}</Text>
      </Pressable>
      <Divider />
    </>
  );
}
