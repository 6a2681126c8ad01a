import { AppFeatureModule } from 'attendee-common';
import { NotificationPreferences } from './NotificationPreferences';

/** The screen as a root of its own. Nobody registers it: the account's stack shows the screen. */
export class NotificationPreferencesModule extends AppFeatureModule {
  constructor() {
    super('NotificationPreferences', NotificationPreferences);
  }
}
