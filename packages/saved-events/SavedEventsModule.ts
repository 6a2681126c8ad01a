import { AppFeatureModule } from 'attendee-common';
import { SavedEventsStandaloneScreen } from './SavedEventsStandaloneScreen';

export class SavedEventsModule extends AppFeatureModule {
  constructor() {
    super('SavedEvents', SavedEventsStandaloneScreen);
  }
}
