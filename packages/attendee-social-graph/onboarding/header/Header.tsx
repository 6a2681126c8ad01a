/*
 * Builds the bar above a step: a back button if a step lies below, a dismiss button if skipping is
 * allowed, and the confirmation sheet if one is wanted. The dismiss button either leaves at once
 * or opens the sheet, whose confirmation then runs the same `dismiss`. It must be rendered inside
 * a `ConfirmSkipProvider`, since `useConfirmSkip` throws without one.
 */
import { useNavigationState } from '@react-navigation/native';
import { TOP_BAR_HEIGHT } from 'attendee-common';
import { HStack, SafeAreaView } from 'pellucine';
import { onboardingStyles } from '../../onboardingStyles';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { useOnboardingDismiss } from '../stack/useOnboardingDismiss';
import { useStepBack } from '../stack/useStepBack';
import { BackButton } from './BackButton';
import { ConfirmSkipBottomSheet } from './ConfirmSkipBottomSheet';
import { useConfirmSkip } from './ConfirmSkipProvider';
import { DismissButton } from './DismissButton';

/**
 * Set once for each step when its screen is declared. The route is not among them, as the
 * navigator supplies it on rendering.
 */
export interface HeaderOptions {
  displayType: OnboardingDisplayType;
  /** Defaults to whether a step lies below this one. */
  isBackButtonVisible?: boolean;
  showSkip?: boolean;
  /** Only the app's first-run onboarding asks. */
  showSkipConfirmation?: boolean;
  isSocialGraphApp?: boolean;
}

export function Header({
  route,
  displayType,
  isBackButtonVisible,
  showSkip,
  showSkipConfirmation,
  isSocialGraphApp,
}: HeaderOptions & { route: { key: string; name: string } }) {
  // Not the header's `back` prop, which also counts the screens of the enclosing stack.
  const hasStepBelow = useNavigationState(state => state.routes[0]?.key !== route.key);
  const stepBack = useStepBack();
  const dismiss = useOnboardingDismiss({ route, displayType, isSocialGraphApp });
  const { handleOpenConfirmSkip } = useConfirmSkip();
  // The PROFILE display type leaves without a question even if `showSkipConfirmation` is set. With
  // any other type, the flag makes the button open the sheet first.
  const asksFirst = showSkipConfirmation && displayType !== OnboardingDisplayType.PROFILE;

  return (
    <SafeAreaView edges={['top']} style={onboardingStyles.root}>
      <HStack minHeight={TOP_BAR_HEIGHT} px="$2" alignItems="center">
        {(isBackButtonVisible ?? hasStepBelow) && <BackButton onPress={stepBack} />}
        {showSkip && (
          <DismissButton
            action={asksFirst ? handleOpenConfirmSkip : dismiss}
            displayType={displayType}
            route={route}
          />
        )}
      </HStack>
      {showSkipConfirmation && <ConfirmSkipBottomSheet skipAction={dismiss} />}
    </SafeAreaView>
  );
}
