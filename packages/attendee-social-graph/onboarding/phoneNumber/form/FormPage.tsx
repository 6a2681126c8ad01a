import { Box, Button, ButtonText, Center, ScrollView, Spinner, useKeyboardOverlap } from 'pellucine';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StepPage } from '../../stack/StepPage';

interface Props {
  submitText: string;
  submitTestID: string;
  isSubmitting: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** A step with one field, and a submit button that stays above the keyboard. */
export function FormPage({ submitText, submitTestID, isSubmitting, onSubmit, children }: Props) {
  const keyboardOverlap = useKeyboardOverlap();
  const { bottom } = useSafeAreaInsets();

  return (
    <StepPage>
      {/* With "handled", a tap that no control takes dismisses the keyboard. */}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 16, gap: 16 }}>
        {children}
      </ScrollView>
      <Box p="$4" style={{ marginBottom: Math.max(0, keyboardOverlap - bottom) }}>
        {isSubmitting ? (
          <Center minHeight={60}>
            <Spinner size="small" />
          </Center>
        ) : (
          <Button testID={submitTestID} size="lg" onPress={() => onSubmit()}>
            <ButtonText>{submitText}</ButtonText>
          </Button>
        )}
      </Box>
    </StepPage>
  );
}
