import type { ProfileLocation } from '../../data/userProfile/useUserLocation';

/** Empty where there is no place to name, or none is known yet. */
export const getLocationLabel = (location: ProfileLocation | undefined) =>
  typeof location === 'object' ? location.name : '';
