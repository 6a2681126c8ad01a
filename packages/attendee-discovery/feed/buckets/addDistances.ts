import type { QVLocation } from 'attendee-common';
import { processEventsWithDistances } from '../../events/model/processEventsWithDistances';
import { type FeedSection, updateEvents } from '../model/FeedSection';

/** A copy of the section whose events carry their distance labels. */
export const addDistances = (section: FeedSection, location: QVLocation) =>
  updateEvents(section, events => processEventsWithDistances(events, location));
