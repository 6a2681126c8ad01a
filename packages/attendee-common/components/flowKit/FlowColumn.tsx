import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  contentStyle: StyleProp<ViewStyle>;
  /** With texts that the user has to see before pressing its button. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A scrolling column above a footer. At large type the texts of a footer could fill the screen, so it scrolls too. */
export function FlowColumn({ contentStyle, footer, children }: Props) {
  const isFooterScrolled = useWindowDimensions().fontScale > 1.3;
  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={[styles.content, contentStyle]}>{children}</View>
        {isFooterScrolled && footer}
      </ScrollView>
      {!isFooterScrolled && footer}
    </>
  );
}

const styles = StyleSheet.create({ column: { flexGrow: 1 }, content: { flexGrow: 1 } });
