import { AppFeatureModule } from 'attendee-common';
// Loaded with the app: it removes a user's saved tickets when they leave, whichever root is mounted.
import './data/session/removeFormerUsers';
import { TicketsRoot } from './TicketsRoot';

export class TicketsModule extends AppFeatureModule {
  constructor() {
    super('Tickets', TicketsRoot);
  }
}
