/*
 * Binds the name 'Refunds' to the refund flow's root component.
 */
import { AppFeatureModule } from 'attendee-common';
import { RefundRequestFeature } from './RefundRequestFeature';

export class Refunds extends AppFeatureModule {
  constructor() {
    super('Refunds', RefundRequestFeature);
  }
}
