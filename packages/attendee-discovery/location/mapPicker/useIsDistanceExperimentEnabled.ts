import { useExperimentEnabled } from 'attendee-common';
import { Platform } from 'react-native';
import { DISTANCE_EXPERIMENT } from '../../config/experiments';

/** Counts as an exposure on every platform, although only iOS takes part. */
export function useIsDistanceExperimentEnabled(): boolean {
  return useExperimentEnabled(DISTANCE_EXPERIMENT) && Platform.OS === 'ios';
}
