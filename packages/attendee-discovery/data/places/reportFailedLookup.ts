/*
 * Logs a failed lookup under the action's error label, without making the caller wait.
 */
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction } from '../../telemetry/LogActions';

export const reportFailedLookup = (
  action: string,
  attributes: { error: unknown; url: string } & Record<string, unknown>,
) => void logAction(getErrorLogAction(action), attributes);
