import { accountQueryClient, currentSession, useAccountQuery } from 'attendee-common';
import { IO_REQUEST_TRACES } from '../../notifications/telemetry/traces';
import { failureAttributes } from '../../telemetry/failureAttributes';
import { telemetry } from '../../telemetry/telemetry';
import { getNotificationChannels } from './getNotificationChannels';

/** The mutations that save a switch have it too, followed by the session: no user waits for another's. */
export const CHANNELS_KEY = ['getNotificationChannels'];

/** Fetched anew each time the screen is shown. */
export function useGetNotificationPreferencesData() {
  return useAccountQuery({
    queryKey: CHANNELS_KEY,
    queryFn: async () => {
      await changesSaved();
      return telemetry.traceRequest(IO_REQUEST_TRACES.GET_NOTIFICATION_CHANNELS, getNotificationChannels, {
        error: failureAttributes,
      });
    },
    gcTime: 0,
  });
}

/** The user may come back while the platform is still saving a switch, and has its former position. */
async function changesSaved(): Promise<void> {
  const mutations = accountQueryClient.getMutationCache();
  const mutationKey = [...CHANNELS_KEY, currentSession()];
  const isSaving = () => mutations.find({ mutationKey, status: 'pending' }) !== undefined;
  if (!isSaving()) return;
  await new Promise<void>(resolve => {
    const stop = mutations.subscribe(() => {
      if (isSaving()) return;
      stop();
      resolve();
    });
  });
}
