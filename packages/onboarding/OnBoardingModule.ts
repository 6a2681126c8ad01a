import { AppFeatureModule } from 'attendee-common';
import { Onboarding } from './Onboarding';

export class OnBoardingModule extends AppFeatureModule {
  constructor() {
    super('OnBoarding', Onboarding);
  }
}
