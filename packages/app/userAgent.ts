/*
 * Overrides the user agent as a side effect of being imported.
 */
import { overrideUserAgent } from 'attendee-common';

overrideUserAgent();
