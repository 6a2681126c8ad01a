/*
 * Offers the onboarding component to the app under the name 'OnBoarding'.
 */
import { AppFeatureModule } from 'attendee-common';
import { Onboarding, type OnboardingProps } from './Onboarding';

export class OnBoardingModule extends AppFeatureModule<OnboardingProps> {
  constructor() {
    super('OnBoarding', Onboarding);
  }
}
