import { AppFeatureModule } from 'attendee-common';
import { Discovery } from './Discovery';

export class DiscoveryModule extends AppFeatureModule {
  constructor() {
    super('Discovery', Discovery);
  }
}
