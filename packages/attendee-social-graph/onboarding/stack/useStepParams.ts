import { useRoute } from '@react-navigation/native';
import type { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';

/** The strings come from a path's query, and are "true" when set. */
interface StepParams {
  displayType?: OnboardingDisplayType;
  isSocialGraphApp?: boolean;
  askPermissionsDirectly?: string;
  phoneNumberVerified?: string;
  goToAskPermissionsOnVerifiedPhoneNumber?: boolean;
}

export const useStepParams = (): StepParams => useRoute().params ?? {};
