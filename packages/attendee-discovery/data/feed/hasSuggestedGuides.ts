import type { QVLocation } from 'attendee-common';

/** The guides package has no carousel yet, so no place gets a guides section. */
export const hasSuggestedGuides = async (_location: QVLocation): Promise<boolean> => false;
