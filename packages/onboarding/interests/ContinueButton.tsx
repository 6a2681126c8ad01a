import { useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText } from 'pellucine';
import { StepFooter } from '../stepFrame/StepFooter';

interface ContinueButtonProps {
  isDisabled: boolean;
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
        {isLoading ? <ButtonSpinner /> : <ButtonText>{t('Continue')}</ButtonText>}
      </Button>
    </StepFooter>
  );
}
