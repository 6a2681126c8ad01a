import type { FlatListInstance } from 'react-native';

/** Until the list has laid out what was added. */
const LAYOUT_DELAY_MS = 250;
const RETRY_DELAY_MS = 100;

/** Moves the chat's list. While there is none, nothing happens. */
export class ChatScroller {
  private list: FlatListInstance | null = null;
  private lastFailedIndex = -1;

  /** For the list's `ref`. */
  attach = (list: FlatListInstance | null) => {
    this.list = list;
  };

  toEnd = () => this.list?.scrollToEnd({ animated: true });

  /** Moves to a message that was just added at the end. */
  followMessage() {
    setTimeout(this.toEnd, LAYOUT_DELAY_MS);
  }

  /** Brings a message to the top, with what was just added below it. */
  showFrom(index: number) {
    setTimeout(() => this.toIndex(index), LAYOUT_DELAY_MS);
  }

  /** For a list that hasn't rendered the message yet. A second failure in a row is given up. */
  retryOnce = ({ index }: { index: number }) => {
    if (index === this.lastFailedIndex) return;
    this.lastFailedIndex = index;
    setTimeout(() => this.toIndex(index), RETRY_DELAY_MS);
  };

  private toIndex(index: number) {
    const { data } = this.list?.props ?? {};
    // The list throws for a message that it doesn't have.
    if (data && index < data.length) this.list?.scrollToIndex({ index, animated: true, viewPosition: 0 });
  }
}
