/*
 * Initializes the translations on import and offers `SocialGraphApp` to the app as a feature
 * module.
 */
import { AppFeatureModule, initI18n } from 'attendee-common';
import { SocialGraphApp } from './SocialGraphApp';

initI18n();

export class SocialGraphModule extends AppFeatureModule {
  constructor() {
    super('SocialGraph', SocialGraphApp);
  }
}
