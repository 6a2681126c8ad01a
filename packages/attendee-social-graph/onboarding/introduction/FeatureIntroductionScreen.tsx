import { AuthenticationProvider, useCloseScreen } from 'attendee-common';
import { FeatureIntroductionContent } from './FeatureIntroductionContent';

/** The introduction as a route of the root. */
export function FeatureIntroductionScreen() {
  const closeScreen = useCloseScreen();
  return (
    <AuthenticationProvider>
      <FeatureIntroductionContent onBackPress={closeScreen} isSocialGraphApp />
    </AuthenticationProvider>
  );
}
