import { FixedFooter, LoadingSpinner } from 'attendee-common';
import { Button, ButtonText, Center, ScrollView, useKeyboardPadding, useToast, VStack } from 'pellucine';
import { type ReactNode, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { StepPage } from '../../stack/StepPage';

interface Props {
  submitText: string;
  submitTestID: string;
  isSubmitting: boolean;
  onSubmit: () => void;
  /** The field stands last. */
  children: ReactNode;
  belowField?: ReactNode;
}

/** A step with one field, and a submit button that stays above the keyboard. */
export function FormPage({ submitText, submitTestID, isSubmitting, onSubmit, children, belowField }: Props) {
  const marginBottom = useKeyboardPadding();
  const scroller = useRef<ScrollViewInstance>(null);
  const shown = useRef({ height: 0, fieldEnd: 0 });
  const toast = useToast();

  /** On a small phone, the keyboard leaves room for little more than the field, or the error below it. */
  function keepFieldInSight(change: Partial<typeof shown.current>) {
    const before = shown.current;
    shown.current = { ...before, ...change };
    const { height, fieldEnd } = shown.current;
    const hasMoved = height < before.height || (before.fieldEnd > 0 && fieldEnd !== before.fieldEnd);
    if (hasMoved) scroller.current?.scrollTo({ y: Math.max(0, fieldEnd - height), animated: false });
  }

  function submit() {
    // They tell of the attempt before.
    toast.closeAll();
    onSubmit();
  }

  return (
    <StepPage>
      {/* With "handled", a tap that no control takes dismisses the keyboard. */}
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 16, gap: 16 }}
        onLayout={({ nativeEvent }) => keepFieldInSight({ height: nativeEvent.layout.height })}
      >
        <VStack
          gap={16}
          onLayout={({ nativeEvent: { layout } }) => keepFieldInSight({ fieldEnd: layout.y + layout.height })}
        >
          {children}
        </VStack>
        {belowField}
      </ScrollView>
      <FixedFooter
        style={{
          paddingHorizontal: 16,
          paddingVertical: marginBottom > 0 ? 8 : 16,
          marginBottom,
        }}
      >
        {isSubmitting ? (
          <Center minHeight={60}>
            <LoadingSpinner size="small" />
          </Center>
        ) : (
          <Button testID={submitTestID} size="lg" onPress={submit}>
            <ButtonText>{submitText}</ButtonText>
          </Button>
        )}
      </FixedFooter>
    </StepPage>
  );
}
