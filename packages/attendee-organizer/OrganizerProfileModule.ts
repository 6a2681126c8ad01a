/*
 * Hands the base feature module the OrganizerProfile component and the name it goes by.
 */
import { AppFeatureModule } from 'attendee-common';
import { OrganizerProfile, type OrganizerProfileProps } from './OrganizerProfile';

export class OrganizerProfileModule extends AppFeatureModule<OrganizerProfileProps> {
  constructor() {
    super('OrganizerProfile', OrganizerProfile);
  }
}
