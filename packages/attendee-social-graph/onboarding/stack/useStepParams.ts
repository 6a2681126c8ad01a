import { useRoute } from '@react-navigation/native';
import type { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';

/** The texts come from a path's query, and are "true" when set. A link can give no boolean. */
interface StepParams {
  displayType?: OnboardingDisplayType;
  isSocialGraphApp?: boolean;
  askPermissionsDirectly?: string;
  phoneNumberVerified?: boolean;
  goToAskPermissionsOnVerifiedPhoneNumber?: boolean;
}

export const useStepParams = (): StepParams => useRoute().params ?? {};
