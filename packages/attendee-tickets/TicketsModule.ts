import { AppFeatureModule } from 'attendee-common';
import { TicketsRoot } from './TicketsRoot';

export class TicketsModule extends AppFeatureModule {
  constructor() {
    super('Tickets', TicketsRoot);
  }
}
