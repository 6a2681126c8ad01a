import { PlainScreen } from 'attendee-common';
import type { ComponentType } from 'react';

/** Not built yet: holds the route's place. */
export const OrganizerProfileView = PlainScreen as ComponentType;
