import { createContext, type ReactNode, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** The view inside which the cards below count as seen; none means the whole root. */
export const ImpressionAreaContext = createContext<RefObject<View | null> | undefined>(undefined);

/** Stands around a list: what has been scrolled out of it isn't seen, though it may still lie in the window. */
export function ImpressionAreaView({ children }: { children: ReactNode }) {
  const area = useRef<View>(null);
  return (
    <View ref={area} collapsable={false} style={styles.area}>
      <ImpressionAreaContext value={area}>{children}</ImpressionAreaContext>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
