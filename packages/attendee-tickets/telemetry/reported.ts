import { getErrorLogAction, getSuccessLogAction, logAction } from './devTracker';

/** Tells the diagnostics that something starts, and whether it succeeds. */
export async function reported<Result>(label: string, act: () => Promise<Result>): Promise<Result> {
  logAction(label);
  try {
    const result = await act();
    logAction(getSuccessLogAction(label));
    return result;
  } catch (error) {
    logAction(getErrorLogAction(label), { error });
    throw error;
  }
}
