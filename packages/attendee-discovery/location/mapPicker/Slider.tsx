/*
 * A slider without a value of its own: the caller holds it, gets each new one through `onChange`
 * and passes it back to move the thumb. Layout supplies the width, `grab` fixes the left edge as a
 * touch begins, and `follow` turns that touch and its later moves into values. Screen reader
 * actions share the clamping but don't call `onRelease`.
 */
import { color } from 'attendee-common';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

interface Props {
  label: string;
  value: number;
  /** What a screen reader says for the value. */
  valueText: string;
  min: number;
  /**
   * Must differ from `min`, since both conversions use their difference and `offset` divides by
   * it.
   */
  max: number;
  /**
   * May repeat the current value, as small moves round to the same number.
   */
  onChange: (value: number) => void;
  onRelease: () => void;
}

/** Chooses a whole number by a tap or a drag. */
export function Slider({ label, value, valueText, min, max, onChange, onRelease }: Props) {
  const [width, setWidth] = useState(0);
  // On Android `locationX` follows whichever view is under the finger, so a drag is measured on the page.
  const pageLeft = useRef(0);
  // The way of the thumb's left edge: a width of 324 leaves 300. The floor of 1 keeps the division
  // in `follow` valid before the first layout, when the width is 0.
  const travel = Math.max(1, width - THUMB_SIZE);
  const offset = ((value - min) / (max - min)) * travel;

  const change = (next: number) => onChange(Math.min(max, Math.max(min, Math.round(next))));

  function follow({ nativeEvent }: GestureResponderEvent) {
    // Half a thumb is taken off so that the thumb's middle sits under the finger. With a travel of
    // 300 and a range of 0 to 100, an x of 150 gives 50.
    const x = nativeEvent.pageX - pageLeft.current - THUMB_SIZE / 2;
    change(min + (x / travel) * (max - min));
  }

  function grab(event: GestureResponderEvent) {
    pageLeft.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
    follow(event);
    // Keeps Android's scroll view from taking the drag.
    return true;
  }

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        change(nativeEvent.actionName === 'increment' ? value + 1 : value - 1)
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
      onResponderRelease={onRelease}
      style={styles.slider}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: offset + THUMB_SIZE / 2 }]} />
      </View>
      <View style={[styles.thumb, { left: offset }]} />
    </View>
  );
}

const THUMB_SIZE = 24;

const styles = StyleSheet.create({
  slider: { height: 48, justifyContent: 'center', pointerEvents: 'box-only' },
  track: { height: 4, borderRadius: 2, backgroundColor: color.border.subtle },
  fill: { height: 4, borderRadius: 2, backgroundColor: color.background.fgBase },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    borderColor: color.background.fgBase,
    backgroundColor: color.background.surface,
  },
});
