/*
 * Draws the bar above a step, with the back button on the left and the skip button on the right.
 * Whether there is a step to go back to is read once, on the first render, and kept for the
 * header's lifetime.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { TOP_BAR_HEIGHT, useT } from 'attendee-common';
import { HStack, SafeAreaView } from 'pellucine';
import { useState } from 'react';
import { type OnboardingStep, ROUTES } from '../ROUTES';
import { STEP_BACKGROUND } from '../stepFrame/STEP_BACKGROUND';
import { BackButton } from './BackButton';
import { SkipButton } from './SkipButton';

interface HeaderProps {
  route: { key: string; name: OnboardingStep };
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
}

/**
 * The check for confirmLocation also narrows the name to a skippable step, which SkipButton
 * requires. Without a step below, the back button stays as an invisible placeholder, so the skip
 * button isn't moved to the left edge.
 */
export function Header({ route: { key, name }, navigation }: HeaderProps) {
  const t = useT();
  // Later it would also count the steps above this one.
  const [hasStepBelow] = useState(() => navigation.canGoBack());

  return (
    <SafeAreaView edges={['top']} bg={STEP_BACKGROUND}>
      <HStack minHeight={TOP_BAR_HEIGHT} px="$2" alignItems="center" justifyContent="space-between">
        <BackButton
          disabled={!hasStepBelow}
          accessibilityLabel={t('Back to previous screen')}
          accessibilityHint={t('Navigate to previous screen')}
          onPress={navigation.goBack}
        />
        {name !== ROUTES.confirmLocation && <SkipButton route={{ key, name }} />}
      </HStack>
    </SafeAreaView>
  );
}
