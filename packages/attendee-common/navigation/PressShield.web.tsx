import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenChanges } from './useScreenChanges';

/** A browser's buttons act on clicks, which no responder can take. So the shield lies above the screens. */
export function PressShield({ children }: { children: ReactNode }) {
  const shield = useRef<View>(null);

  useScreenChanges(pauseMs => {
    const raised = { visibility: 'visible' };
    (shield.current as unknown as PageElement).animate([raised, raised], pauseMs);
  });

  return (
    <>
      {children}
      <View ref={shield} style={styles.lowered} />
    </>
  );
}

interface PageElement {
  animate(keyframes: { visibility: string }[], milliseconds: number): void;
}

const styles = StyleSheet.create({
  lowered: { ...StyleSheet.absoluteFill, visibility: 'hidden' } as object,
});
