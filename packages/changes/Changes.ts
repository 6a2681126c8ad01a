/*
 * Registers the feature with the app under the name 'Changes'.
 */
import { AppFeatureModule } from 'attendee-common';
import { ChangesFeature } from './ChangesFeature';

export class Changes extends AppFeatureModule {
  constructor() {
    super('Changes', ChangesFeature);
  }
}
