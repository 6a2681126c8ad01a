/*
 * Binds the Discovery component and its props type to the feature name 'Discovery'.
 */
import { AppFeatureModule } from 'attendee-common';
import { Discovery, type DiscoveryProps } from './Discovery';

export class DiscoveryModule extends AppFeatureModule<DiscoveryProps> {
  constructor() {
    super('Discovery', Discovery);
  }
}
