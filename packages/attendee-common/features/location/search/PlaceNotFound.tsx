import { useAnnouncement } from 'pellucine';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useContentMoved } from '../../../interaction/useContentMoved';
import { color } from '../../../palette/color';
import { font } from '../../../palette/font';
import { useT } from '../../../translations/useT';

/** Tells why the list is still open after a choice. */
export function PlaceNotFound() {
  const t = useT();
  const text = t("We couldn't find that place. Try again or choose another.");
  useAnnouncement(text);
  const contentMoved = useEffectEvent(useContentMoved());
  // It comes and goes while the user presses a row again, and moves another one there.
  useLayoutEffect(() => {
    contentMoved();
    return () => contentMoved();
  }, []);
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.text}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingVertical: 8,
    fontFamily: font.family.regular,
    fontSize: 14,
    color: color.background.dangerActionBase,
  },
});
