/*
 * Wraps a row and remembers its height, so that a request to measure it is answered at once from
 * JavaScript.
 */
import { type Ref, use, useImperativeHandle, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type MeasureLayoutOnSuccessCallback,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { EstimatedItemSizeContext } from './EstimatedItemSizeContext';

export interface MeasurableCell {
  measureLayout(relativeTo: unknown, onSuccess: MeasureLayoutOnSuccessCallback): void;
}

interface Props extends ViewProps {
  ref?: Ref<MeasurableCell>;
}

/** FlashList's row container on Android. It reports its last layout, which spares a native measurement per row. */
export function VerticalListCell({ ref, style, onLayout, children }: Props) {
  const estimatedHeight = use(EstimatedItemSizeContext);
  // A ref, since a new height needs no new render.
  const height = useRef<number>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      // Position and width are reported as 0. Before the first layout the estimate stands in for
      // the height.
      measureLayout: (_relativeTo, onSuccess) => onSuccess(0, 0, 0, height.current ?? estimatedHeight),
    }),
    [estimatedHeight],
  );

  function recordLayout(event: LayoutChangeEvent) {
    const { layout } = event.nativeEvent;
    height.current = layout.height;
    // Passes on a copy with width 0, in line with what `measureLayout` reports.
    onLayout?.({ ...event, nativeEvent: { ...event.nativeEvent, layout: { ...layout, width: 0 } } });
  }

  return (
    <View collapsable={false} onLayout={recordLayout} style={[style, styles.cell]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', width: '100%', overflow: 'visible' },
});
