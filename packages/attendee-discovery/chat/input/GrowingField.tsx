import { type Ref, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';

interface Props extends Omit<TextInputProps, 'multiline' | 'scrollEnabled'> {
  ref?: Ref<TextInputInstance>;
}

const MAX_HEIGHT = 100;

/** A field that grows with its text up to a limit, and then scrolls. */
export function GrowingField({ style, ...input }: Props) {
  const scroller = useRef<ScrollViewInstance>(null);

  function keepEndInView(_width: number, scrolledHeight: number) {
    if (scrolledHeight <= MAX_HEIGHT) return;
    requestAnimationFrame(() => scroller.current?.scrollToEnd({ animated: false }));
  }

  return (
    <ScrollView
      ref={scroller}
      alwaysBounceVertical={false}
      // iOS scrolls the chat up on a tap on the status bar only if it alone asks for it.
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={keepEndInView}
      style={styles.area}
    >
      {/* With a height of its own, it wouldn't grow on iOS. */}
      <TextInput {...input} multiline scrollEnabled={false} style={[styles.field, style]} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0, maxHeight: MAX_HEIGHT },
  field: { minHeight: 24, padding: 0, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
});
