/*
 * Lays a flat list out in rows, filled from left to right, and leaves drawing each item to the
 * caller.
 */
import { HStack, VStack } from 'pellucine';
import type { ComponentProps, ReactNode } from 'react';

interface Props<Item> {
  testID?: string;
  data: readonly Item[];
  /**
   * Must be at least 1, as the length is divided by it.
   */
  numColumns: number;
  /** Must give its element a key. */
  renderItem: (item: Item, column: number) => ReactNode;
  rowGap?: ComponentProps<typeof VStack>['space'];
}

export function Columns<Item>({ testID, data, numColumns, renderItem, rowGap = 'lg' }: Props<Item>) {
  // Seven items in two columns give 4 rows. slice stops at the end of the data, so the last row
  // holds a single item, which stays on the left.
  const rows = Array.from({ length: Math.ceil(data.length / numColumns) }, (_, row) =>
    data.slice(row * numColumns, (row + 1) * numColumns),
  );
  return (
    <VStack space={rowGap} testID={testID}>
      {rows.map((items, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its position
        <HStack key={row} justifyContent="space-between">
          {items.map((item, column) => renderItem(item, column))}
        </HStack>
      ))}
    </VStack>
  );
}
