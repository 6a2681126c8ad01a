import { Text } from 'pellucine';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../../styles/Colors';
import { Spacing } from '../../../styles/Spacing';
import { fontSize, lineHeight } from '../../../styles/typography';

/** The texts with a dot between them. When the line is too narrow, only the last one is cut short, or all of them wrap. */
export function buildInfoSummary(texts: readonly string[], wraps: boolean) {
  if (wraps) {
    return (
      <Text flexShrink={1} fontSize={fontSize.sm} lineHeight={lineHeight.sm}>
        {texts.join(' • ')}
      </Text>
    );
  }
  return texts.map((text, index) => {
    const isLast = index === texts.length - 1;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the position is the identity, and the texts may be equal
      <Fragment key={index}>
        <Text isTruncated flexShrink={isLast ? 1 : 0} fontSize={fontSize.sm} lineHeight={lineHeight.sm}>
          {text}
        </Text>
        {!isLast && <View style={styles.dot} />}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  dot: {
    width: 3,
    height: 3,
    borderRadius: 1.5,
    marginHorizontal: Spacing.xs,
    backgroundColor: Colors.Text.Primary,
  },
});
