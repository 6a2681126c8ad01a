import { StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { LoadFailure } from '../errorScreen/LoadFailure';

/** Covers a web view whose page could not be loaded: the phone's own page would show the address. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <LoadFailure onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: color.background.bgBase,
  },
});
