/*
 * Draws the footer button with which a step is submitted, and lays a spinner over its hidden label
 * while the caller's work runs.
 */
import { useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText } from 'pellucine';
import { StyleSheet } from 'react-native';
import { StepFooter } from '../stepFrame/StepFooter';

interface ContinueButtonProps {
  isDisabled: boolean;
  /**
   * Drops presses by passing no handler and reports the button as busy. It doesn't mark the button
   * as disabled; that is up to isDisabled alone.
   */
  isLoading: boolean;
  onPress: () => void;
}

export function ContinueButton({ isDisabled, isLoading, onPress }: ContinueButtonProps) {
  const t = useT();
  return (
    <StepFooter>
      <Button
        rounded="$full"
        bg="$black"
        accessibilityLabel={t('Continue')}
        accessibilityState={{ busy: isLoading }}
        isDisabled={isDisabled}
        onPress={isLoading ? undefined : onPress}
      >
        {/* Also there while it can't be seen, so that the button keeps its size. */}
        <ButtonText opacity={isLoading ? 0 : 1}>{t('Continue')}</ButtonText>
        {isLoading && <ButtonSpinner style={StyleSheet.absoluteFill} />}
      </Button>
    </StepFooter>
  );
}
