import { Logger } from '../logger/Logger';

/**
 * Runs a task, such as an analytics call, whose failure must not reach the caller: it is logged under the name. Resolves
 * to the result, or to undefined after a failure; most callers don't wait for it.
 */
export async function fireAndForget<Result>(
  name: string,
  task: () => Result | Promise<Result>,
  tag = 'Logger',
): Promise<Result | undefined> {
  try {
    return await task();
  } catch (error) {
    Logger.log(tag, name, error);
    return undefined;
  }
}
