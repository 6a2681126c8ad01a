import { createContext, type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { EngagementMetadata } from './EngagementMetadata';

interface ImpressionArea {
  /** The view inside which the cards count as seen. */
  view: RefObject<ViewInstance | null>;
  /** Kept here, because a list drops its cards and draws them again as it scrolls. */
  reported: WeakSet<EngagementMetadata>;
}

/** None means the whole root. */
export const ImpressionAreaContext = createContext<ImpressionArea | undefined>(undefined);

/**
 * True while something that is no screen of its own, such as an open search, covers the cards.
 * A ref, so that no card renders when it changes.
 */
export const ImpressionCoverContext = createContext<RefObject<boolean> | undefined>(undefined);

/**
 * Stands around a list: what has been scrolled out of it isn't seen, though it may still lie in the window, and what
 * returns doesn't count again.
 */
export function ImpressionAreaView({ children }: { children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  const [reported] = useState(() => new WeakSet<EngagementMetadata>());
  return (
    <View ref={view} collapsable={false} style={styles.area}>
      <ImpressionAreaContext value={{ view, reported }}>{children}</ImpressionAreaContext>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
