import { timeLimits } from '../timeLimits/timeLimits';
import { TimeoutError, withTimeLimit } from '../timeLimits/withTimeLimit';

/** Waits briefly for the host's answer to a question that has a default. An answer that comes later goes to `onLate`. */
export async function answerInTime<Answer>(
  answer: Promise<Answer>,
  onLate: (answer: Answer) => void = () => {},
): Promise<Answer> {
  try {
    return await withTimeLimit(answer, timeLimits.lookup);
  } catch (error) {
    if (error instanceof TimeoutError) answer.then(onLate, () => {});
    throw error;
  }
}
