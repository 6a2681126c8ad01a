/*
 * Ties the name 'Profile' to the root component that `UserProfileApp` exports.
 */
import { AppFeatureModule } from 'attendee-common';
import { UserProfileApp } from './UserProfileApp';

export class ProfileModule extends AppFeatureModule {
  constructor() {
    super('Profile', UserProfileApp);
  }
}
