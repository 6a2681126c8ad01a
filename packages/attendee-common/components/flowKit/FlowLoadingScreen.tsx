import { useSemanticColors } from 'pellucine/palette';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

export function FlowLoadingScreen({ loading }: { loading: boolean }) {
  const { core } = useSemanticColors();
  if (!loading) return null;
  return (
    <View style={[styles.fill, { backgroundColor: core.background.base }]}>
      <ActivityIndicator testID="loading" size="large" color={core.foreground.base} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
