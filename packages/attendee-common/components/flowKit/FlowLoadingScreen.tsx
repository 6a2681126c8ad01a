/*
 * Fills the free space with a centred spinner while loading, and renders nothing otherwise.
 */
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '../loading/LoadingSpinner';

export function FlowLoadingScreen({ loading }: { loading: boolean }) {
  // Stays above the early return, because hooks have to run in the same order on every render.
  const { core } = useSemanticColors();
  if (!loading) return null;
  return (
    <View style={[styles.fill, { backgroundColor: core.background.base }]}>
      <LoadingSpinner testID="loading" size="large" color={core.foreground.base} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
