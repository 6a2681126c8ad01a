import type { FlashListRef } from 'attendee-common';
import type { FeedEntry } from '../list/FeedEntry';

/** Where the user was in a feed when search results took its place. */
export class ScrollPosition {
  private row?: { key: string; offset: number };

  keep(list: FlashListRef<FeedEntry> | null, rows: readonly FeedEntry[]) {
    const index = list?.getFirstVisibleIndex() ?? -1;
    const [row, layout] = [rows[index], list?.getLayout(index)];
    if (!list || !row || !layout) return;
    const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() - layout.y;
    this.row = { key: row.key, offset };
  }

  /** The list's props that make it open there, or at its top if the row is gone. */
  find(rows: readonly FeedEntry[]) {
    const index = rows.findIndex(({ key }) => key === this.row?.key);
    return index > 0
      ? { initialScrollIndex: index, initialScrollIndexParams: { viewOffset: this.row?.offset } }
      : undefined;
  }
}
