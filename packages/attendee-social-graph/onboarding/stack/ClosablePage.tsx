import { TopNavBar, useT } from 'attendee-common';
import { Button, ButtonText, SafeAreaView } from 'pellucine';
import type { ReactNode } from 'react';
import { onboardingStyles } from '../../onboardingStyles';

interface Props {
  onClose: () => void;
  closeButtonTestID?: string;
  children: ReactNode;
}

/** A page without the onboarding's header: it has a top bar of its own, with "Close" at the right. */
export function ClosablePage({ onClose, closeButtonTestID, children }: Props) {
  const t = useT();
  const renderCloseButton = () => (
    <Button testID={closeButtonTestID} variant="link" px="$2" accessibilityLabel="Close" onPress={onClose}>
      <ButtonText>{t('Close')}</ButtonText>
    </Button>
  );
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[onboardingStyles.root, onboardingStyles.flex]}>
      <TopNavBar rightContent={[renderCloseButton]} />
      {children}
    </SafeAreaView>
  );
}
