import { AppFeatureModule, initI18n } from 'attendee-common';
import { Guides } from './Guides';

initI18n();

export class GuidesModule extends AppFeatureModule {
  constructor() {
    super('Guides', Guides);
  }
}
