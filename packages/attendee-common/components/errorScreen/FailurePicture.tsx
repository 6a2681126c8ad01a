import { StyleSheet, View, type ViewProps } from 'react-native';
import { SomethingWentWrong } from '../../assets/SomethingWentWrong';

type Props = Pick<ViewProps, 'accessible' | 'accessibilityLabel' | 'testID'>;

/** Fills what the texts leave of a page. On a small phone or at large type, the space above the picture gives way first. */
export const FailurePicture = (props: Props) => (
  <>
    <View style={styles.space} />
    <View {...props} accessibilityRole="image" style={styles.picture}>
      <SomethingWentWrong width="100%" height="100%" style={StyleSheet.absoluteFill} />
    </View>
  </>
);

const styles = StyleSheet.create({
  space: { flexBasis: 190, flexShrink: 1 },
  picture: { flex: 1, minHeight: 120, alignSelf: 'stretch', marginHorizontal: 20 },
});
