import { AppFeatureModule } from 'attendee-common';
import { OrganizerProfile } from './OrganizerProfile';

export class OrganizerProfileModule extends AppFeatureModule {
  constructor() {
    super('OrganizerProfile', OrganizerProfile);
  }
}
