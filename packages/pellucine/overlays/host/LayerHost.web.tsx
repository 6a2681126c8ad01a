import { createContext, type ReactNode, use, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

/** The element in which layers open; null until it is on the page. */
export const LayerPlace = createContext<ViewInstance | null>(null);

/**
 * The place for layers in a browser: over the whole root, as a phone's window would be. A provider inside
 * another one leaves them there, since its own subtree may be a small part of the screen, or scroll.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const outer = use(LayerPlace);
  const [own, setOwn] = useState<ViewInstance | null>(null);
  if (outer) return children;
  return (
    <LayerPlace value={own}>
      {children}
      <View ref={setOwn} style={styles.place} {...{ dataSet: { layers: '' } }} />
    </LayerPlace>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
});
