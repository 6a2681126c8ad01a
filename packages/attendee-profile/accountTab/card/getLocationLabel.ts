import type { ProfileLocation } from '../../data/userProfile/useUserLocation';

/** Empty where there is no place to name. */
export const getLocationLabel = (location: ProfileLocation) =>
  typeof location === 'string' ? '' : location.name;
