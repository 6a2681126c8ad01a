import { GuidesLogger } from '../../telemetry/GuidesLogger';
import type { GuidesPage } from '../model/Guide';
import { executeEffect } from '../runtime/executeEffect';
import { type GuidesTask, getDefaultContext } from '../runtime/getDefaultContext';

/** Whether the task finds a guide. A failure is logged after `failureText` and counts as none. */
export async function hasGuides(task: GuidesTask<GuidesPage>, failureText: string): Promise<boolean> {
  const found = await executeEffect(
    {
      task,
      onSuccess: ({ items }) => items.length > 0,
      onError(cause) {
        GuidesLogger.error(`${failureText}${cause}`);
        return false;
      },
    },
    getDefaultContext(),
  );
  return found === true;
}
