import { AppFeatureModule } from 'attendee-common';
import { Guides } from './Guides';

export class GuidesModule extends AppFeatureModule {
  constructor() {
    super('Guides', Guides);
  }
}
