// Unlike attendee-common's function of this name, Discover's never prompts: its callers check the permission.
export { takePositionFix as getLocationCoordinates } from 'attendee-common';
