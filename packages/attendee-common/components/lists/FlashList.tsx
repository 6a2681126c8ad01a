import { type FlashListProps, type FlashListRef, FlashList as LibraryList } from '@shopify/flash-list';
import type { Ref } from 'react';
import { MovedRows } from './MovedRows';
import { RowCell } from './RowCell';

export type { FlashListProps, FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';

interface Props<Row> extends FlashListProps<Row> {
  ref?: Ref<FlashListRef<Row>>;
}

/** The app's long lists: the library's, whose rows take no touches when they have just moved under the finger. */
export function FlashList<Row>({ CellRendererComponent = RowCell, ...list }: Props<Row>) {
  return (
    <MovedRows rows={list.data ?? NO_ROWS} keyOf={list.keyExtractor ?? indexKey}>
      <LibraryList {...list} CellRendererComponent={CellRendererComponent} />
    </MovedRows>
  );
}

const NO_ROWS: readonly never[] = [];
const indexKey = (_row: unknown, index: number) => String(index);
