import { Backend } from './backend/Backend';

export type { RecordedRequest } from './backend/Backend';
export type { Fault } from './backend/Faults';
export { type Person, people } from './people/people';

/** The one backend of this script runtime. */
export const backend = new Backend();
