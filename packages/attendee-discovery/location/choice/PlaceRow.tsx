/*
 * Draws the pressable row that predictions, recent places and suggested neighborhoods share: an
 * optional icon or spinner, then the text.
 */
import { color, useLineLimit } from 'attendee-common';
import { type IconComponent, PellucineIcon, Spinner } from 'pellucine';
import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';
import { pressableRow, rowStyles } from './rowStyles';

interface Props {
  icon?: IconComponent;
  /** A spinner takes the icon's place. */
  isPending?: boolean;
  testID: string;
  /**
   * Stays active while the row is pending, so the caller has to ignore a repeated press, as
   * handleOnSelectAutocompleteLocation does.
   */
  onPress: () => void;
  children: ReactNode;
}

export function PlaceRow({ icon, isPending = false, testID, onPress, children }: Props) {
  // Long names wrap up to the limit that useLineLimit derives from three lines, and are cut off
  // after it.
  const lineLimit = useLineLimit(3);
  return (
    <Pressable testID={testID} accessibilityRole="button" onPress={onPress} style={pressableRow}>
      {isPending && <Spinner size="small" w={22} />}
      {icon && !isPending && (
        <PellucineIcon as={icon} size="md" color={color.text.corefgTertiary} aria-hidden />
      )}
      <Text numberOfLines={lineLimit} style={rowStyles.text}>
        {children}
      </Text>
    </Pressable>
  );
}
