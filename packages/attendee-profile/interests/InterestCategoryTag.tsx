/*
 * Shows a category as a pill that opens and closes the content below it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InterestPill } from './InterestPill';

interface Props {
  tagName: string;
  /**
   * Outlines the category's pill, so a choice inside it shows even while it is closed.
   */
  isChildrenSelected: boolean;
  children: ReactNode;
}

export function InterestCategoryTag({ tagName, isChildrenSelected, children }: Props) {
  // Closing unmounts the children, so what must outlast that can't live in their own state.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.category}>
      <InterestPill
        size="lg"
        name={tagName}
        isOutlined={isChildrenSelected}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && <View style={styles.children}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { alignItems: 'center', maxWidth: '100%', gap: 12 },
  children: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
