// Before the features: some send their first requests while they load.
import './userAgent';

import { DiscoveryModule } from 'attendee-discovery';
import { OrganizerProfileModule } from 'attendee-organizer';
import { ProfileModule } from 'attendee-profile';
import { SocialGraphModule } from 'attendee-social-graph';
import { TicketsModule } from 'attendee-tickets';
import { Changes } from 'changes';
import { GuidesModule } from 'guides';
import { OnBoardingModule } from 'onboarding';
import { Refunds } from 'refunds';
import { SavedEventsModule } from 'saved-events';

// On the phone each package is loaded where its module is first named, so this is the order of loading, too.
const featureModules = [
  new TicketsModule(),
  new DiscoveryModule(),
  new ProfileModule(),
  new SavedEventsModule(),
  new GuidesModule(),
  new OnBoardingModule(),
  new OrganizerProfileModule(),
  new Refunds(),
  new Changes(),
  new SocialGraphModule(),
];

for (const featureModule of featureModules) featureModule.register();
