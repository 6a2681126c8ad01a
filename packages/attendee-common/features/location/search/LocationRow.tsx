import { Divider, Pressable, Spinner, Text } from 'pellucine';
import type { ReactNode } from 'react';

interface LocationRowProps {
  label: string;
  isPending?: boolean;
  onPress: () => void;
  /** The label with parts set apart; without it the label stands as it is. */
  children?: ReactNode;
}

export function LocationRow({ label, isPending = false, onPress, children = label }: LocationRowProps) {
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={isPending}
        py="$3"
        $active-bg="$lightActionPressFill"
        onPress={onPress}
      >
        <Text>{children}</Text>
        {/* Without a place of its own, or the text could wrap and move the other rows. */}
        {isPending && <Spinner size="small" position="absolute" right="$0" top="$3" />}
      </Pressable>
      <Divider />
    </>
  );
}
