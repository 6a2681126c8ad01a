/*
 * Shows the introduction inside the onboarding's stack, where going back means the step below. If
 * there is none, the press does nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { AuthenticationProvider } from 'attendee-common';
import { FeatureIntroductionContent } from './FeatureIntroductionContent';

/** The introduction as a step of the onboarding. */
export function FeatureIntroductionView() {
  const navigation = useNavigation();

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack();
  }

  return (
    <AuthenticationProvider>
      <FeatureIntroductionContent onBackPress={goBack} />
    </AuthenticationProvider>
  );
}
