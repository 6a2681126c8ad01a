import { AppFeatureModule } from 'attendee-common';
import { SocialGraphApp } from './SocialGraphApp';

export class SocialGraphModule extends AppFeatureModule {
  constructor() {
    super('SocialGraph', SocialGraphApp);
  }
}
