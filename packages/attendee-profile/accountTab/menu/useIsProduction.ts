import { EnvironmentModule } from 'attendee-common';
import { useReadOnce } from './useReadOnce';

/** Test builds also list what is only planned. */
export const useIsProduction = () => useReadOnce(EnvironmentModule.environmentName, 'prod') === 'prod';
