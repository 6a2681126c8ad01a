import { useAccountQuery } from 'attendee-common';
import { IO_REQUEST_TRACES } from '../../notifications/telemetry/traces';
import { failureAttributes } from '../../telemetry/failureAttributes';
import { telemetry } from '../../telemetry/telemetry';
import { getNotificationChannels } from './getNotificationChannels';

/** Fetched anew each time the screen is shown. */
export function useGetNotificationPreferencesData() {
  return useAccountQuery({
    queryKey: ['getNotificationChannels'],
    queryFn: () =>
      telemetry.traceRequest(IO_REQUEST_TRACES.GET_NOTIFICATION_CHANNELS, getNotificationChannels, {
        error: failureAttributes,
      }),
    gcTime: 0,
  });
}
