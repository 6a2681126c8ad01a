import { getErrorLogAction, getSuccessLogAction, logAction } from './devTracker';

/** Tells the diagnostics that something starts, and whether it succeeds. */
export async function reported<Answer>(label: string, act: () => Promise<Answer>): Promise<Answer> {
  logAction(label);
  try {
    const answer = await act();
    logAction(getSuccessLogAction(label));
    return answer;
  } catch (error) {
    logAction(getErrorLogAction(label), { error });
    throw error;
  }
}
