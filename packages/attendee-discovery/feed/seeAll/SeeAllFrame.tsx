/*
 * Puts a top bar above whatever content a screen passes in, and keeps both clear of the device's
 * top and bottom insets.
 */
import { color, TopNavBar } from 'attendee-common';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface Props {
  title?: string;
  testID?: string;
  children: ReactNode;
}

/** The safe area and the top bar of the see-all screens. */
export function SeeAllFrame({ title, testID, children }: Props) {
  // The bar stays even when `children` is null, so a screen without content still has its header.
  return (
    <SafeAreaView testID={testID} edges={['top', 'bottom']} style={styles.screen}>
      <TopNavBar title={title} showTitle />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
});
