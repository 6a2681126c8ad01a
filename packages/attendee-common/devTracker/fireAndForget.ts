import { Logger } from '../logger/Logger';

/**
 * Runs what only reports about the app, so that its failure never reaches what it reports about: it is logged
 * under the name. Answers the result, or nothing after a failure; most callers don't wait for it.
 */
export async function fireAndForget<Result>(
  name: string,
  report: () => Result | Promise<Result>,
  tag = 'Logger',
): Promise<Result | undefined> {
  try {
    return await report();
  } catch (error) {
    Logger.log(tag, name, error);
    return undefined;
  }
}
