import { type Ref, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputProps } from 'react-native';

interface Props extends Omit<TextInputProps, 'multiline' | 'scrollEnabled' | 'onContentSizeChange'> {
  ref?: Ref<TextInput>;
  value: string;
}

const MIN_HEIGHT = 24;
const MAX_HEIGHT = 100;

/** A field that grows with its text up to a limit, and then scrolls. */
export function GrowingField({ value, style, ...input }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [measuredHeight, setMeasuredHeight] = useState(MIN_HEIGHT);
  // Cleared by the app, the field doesn't always report its new size.
  const contentHeight = value === '' ? MIN_HEIGHT : measuredHeight;
  const height = Math.min(Math.max(contentHeight, MIN_HEIGHT), MAX_HEIGHT);
  const isFull = height === MAX_HEIGHT;

  function keepEndInView(scrolledHeight: number) {
    if (scrolledHeight <= MAX_HEIGHT) return;
    requestAnimationFrame(() => scroller.current?.scrollToEnd({ animated: false }));
  }

  return (
    <ScrollView
      ref={scroller}
      scrollEnabled={isFull}
      showsVerticalScrollIndicator={isFull}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_width, scrolledHeight) => keepEndInView(scrolledHeight)}
      style={[styles.area, { height }]}
    >
      <TextInput
        {...input}
        value={value}
        multiline
        scrollEnabled={false}
        onContentSizeChange={({ nativeEvent }) =>
          setMeasuredHeight(Math.ceil(nativeEvent.contentSize.height))
        }
        style={[styles.field, style, isFull ? { minHeight: contentHeight } : { height }]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0 },
  field: { padding: 0, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
});
