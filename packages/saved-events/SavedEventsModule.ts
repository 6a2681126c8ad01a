/*
 * Registers the saved events screen as 'SavedEvents', with translations initialised before an
 * instance exists.
 */
import './pipe';
import { AppFeatureModule, initI18n } from 'attendee-common';
import { SavedEventsStandaloneScreen } from './SavedEventsStandaloneScreen';

initI18n();

export class SavedEventsModule extends AppFeatureModule {
  constructor() {
    super('SavedEvents', SavedEventsStandaloneScreen);
  }
}
