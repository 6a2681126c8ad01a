import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type LayoutChangeEvent,
  type MeasureLayoutOnSuccessCallback,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';

export interface MeasurableCell {
  measureLayout(relativeTo: unknown, onSuccess: MeasureLayoutOnSuccessCallback): void;
}

/** What FlashList gives its `CellRendererComponent`. */
export interface CellProps extends ViewProps {
  index?: number;
  ref?: Ref<MeasurableCell>;
}

interface Props extends CellProps {
  /** Reported until the cell has been laid out. */
  estimatedHeight: number;
  /** For lists without empty rows: a height of 0 counts as not laid out. */
  isNeverEmpty?: boolean;
}

/** A row container for FlashList. It reports its last layout, which spares a native measurement per row. */
export function MeasuredCell({ ref, estimatedHeight, isNeverEmpty, style, onLayout, ...cell }: Props) {
  const height = useRef<number>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      measureLayout: (_relativeTo, onSuccess) => onSuccess(0, 0, 0, height.current ?? estimatedHeight),
    }),
    [estimatedHeight],
  );

  function recordLayout(event: LayoutChangeEvent) {
    const { layout } = event.nativeEvent;
    height.current = isNeverEmpty && layout.height === 0 ? undefined : layout.height;
    // The list compares this with its own layout of the row. A width of 0 always differs, so it lays out its rows again.
    onLayout?.({ ...event, nativeEvent: { ...event.nativeEvent, layout: { ...layout, width: 0 } } });
  }

  return <View {...cell} onLayout={recordLayout} style={[style, styles.cell]} />;
}

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', width: '100%', overflow: 'visible' },
});
