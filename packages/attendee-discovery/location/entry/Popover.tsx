/*
 * Shows a text bubble with an arrow and a close button, and removes itself when the button is
 * pressed. The component owns its visibility: `isOpen` only seeds `isShown`, so a parent can't
 * reopen or close a mounted bubble through that prop. A press hides the bubble first, then calls
 * `contentMoved` and tells the parent through `onHide`.
 */
import { color, font, useContentMoved, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

interface Props {
  /** Read once, at mount. */
  isOpen: boolean;
  content: string;
  /** The side that carries the arrow. */
  direction: 'top' | 'bottom' | 'left' | 'right';
  onHide: () => void;
}

/** A dark bubble in the layout's flow. Unlike pellucine's popover it has no backdrop and traps no focus. */
export function Popover({ isOpen, content, direction, onHide }: Props) {
  const t = useT();
  const contentMoved = useContentMoved();
  const [isShown, setIsShown] = useState(isOpen);
  // Stays below the hooks, which React needs to run in the same order in each render, hidden or
  // not.
  if (!isShown) return null;

  function handleHide() {
    setIsShown(false);
    contentMoved();
    onHide();
  }

  return (
    <View style={styles.bubble}>
      {direction in arrows && <View style={[styles.arrow, arrows[direction]]} />}
      <Text testID="popover-content" style={styles.content}>
        {content}
      </Text>
      <Pressable
        testID="xclose-button"
        accessibilityRole="button"
        accessibilityLabel={t('Close')}
        hitSlop={8}
        onPress={handleHide}
        style={styles.close}
      >
        <PellucineIcon as={icons.X} size="sm" color={color.text.white} aria-hidden />
      </Pressable>
    </View>
  );
}

const BLACK = color.text.baseBlack;
const ARROW_DEPTH = 12;

const styles = StyleSheet.create({
  bubble: {
    zIndex: 20,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 4,
    backgroundColor: BLACK,
  },
  content: { width: '80%', fontFamily: font.family.semiBold, fontSize: 14, color: color.text.white },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  arrow: { position: 'absolute', borderWidth: ARROW_DEPTH, borderColor: 'transparent' },
});

/**
 * The arrow is an empty box made of borders alone. For `top`, the top border is 0, the sides are
 * transparent and the bottom one is black, which leaves a triangle 12 high and 24 wide. The
 * negative offset of 12 puts it just outside the bubble.
 */
const arrows = StyleSheet.create({
  top: { top: -ARROW_DEPTH, left: '50%', borderTopWidth: 0, borderBottomColor: BLACK },
  bottom: { bottom: -ARROW_DEPTH, left: '50%', borderBottomWidth: 0, borderTopColor: BLACK },
  left: { left: -ARROW_DEPTH, top: '25%', borderLeftWidth: 0, borderRightColor: BLACK },
  right: { right: -ARROW_DEPTH, top: '25%', borderRightWidth: 0, borderLeftColor: BLACK },
});
