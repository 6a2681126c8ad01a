import { type FlashListProps, type FlashListRef, FlashList as LibraryList } from '@shopify/flash-list';
import type { Ref } from 'react';
import { ChangeShield } from '../../interaction/ChangeShield';

export type { FlashListProps, FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';

interface Props<Row> extends FlashListProps<Row> {
  ref?: Ref<FlashListRef<Row>>;
}

/** The app's long lists: the library's, whose rows can move under the finger. */
export function FlashList<Row>(list: Props<Row>) {
  const { data, keyExtractor } = list;
  // Some keys contain the index, so all are made with the same one.
  const ids = keyExtractor && data?.map(row => keyExtractor(row, 0));
  return (
    <ChangeShield items={ids ?? NO_ITEMS}>
      <LibraryList {...list} />
    </ChangeShield>
  );
}

const NO_ITEMS: readonly never[] = [];
