/*
 * Registers the guides as an app feature, with the live provider wrapped around their root.
 */
import { AppFeatureModule, initI18n } from 'attendee-common';
import { WithLiveProvider } from './data/runtime/WithLiveProvider';
import { Guides } from './Guides';

// Runs on import, before a module can be constructed and its screens rendered.
initI18n();

export class GuidesModule extends AppFeatureModule {
  constructor() {
    super('Guides', WithLiveProvider(Guides));
  }
}
