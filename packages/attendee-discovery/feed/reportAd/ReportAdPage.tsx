/*
 * Lays out a page of the report flow as a scrolling part and a fixed footer with one button. The
 * keyboard padding becomes the footer's bottom margin, which takes height from the scroll view,
 * and that change of layout is what makes the page scroll to its end.
 */
import { PageTitle } from 'attendee-common';
import { Button, ButtonText, useKeyboardPadding } from 'pellucine';
import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface Props {
  heading: string;
  buttonTitle: string;
  isButtonDisabled?: boolean;
  onButtonPress: () => void;
  children: ReactNode;
}

/** A heading and content that scroll, above a button that stays above the keyboard. */
export function ReportAdPage({ heading, buttonTitle, isButtonDisabled, onButtonPress, children }: Props) {
  const marginBottom = useKeyboardPadding();
  const scroller = useRef<ScrollViewInstance>(null);
  const shownHeight = useRef(0);

  /** The keyboard opens for the text fields, which stand last. */
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Only a loss of height scrolls: a change from 600 to 309 does, and the return to 600 just
    // updates the stored height. The first layout is compared with 0 and so leaves a new page at
    // its top.
    if (layout.height < shownHeight.current) scroller.current?.scrollToEnd({ animated: false });
    shownHeight.current = layout.height;
  }

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onLayout={onLayout}
      >
        <PageTitle>{heading}</PageTitle>
        {children}
      </ScrollView>
      <View style={[styles.footer, { marginBottom }]}>
        <Button size="lg" rounded="$full" isDisabled={isButtonDisabled} onPress={onButtonPress}>
          <ButtonText>{buttonTitle}</ButtonText>
        </Button>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 16 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
