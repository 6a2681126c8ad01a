import { abortInTime, pathSegment, pause, type QueryParams, sendRead } from 'attendee-common';
import type { MobileBffRestClient } from './MobileBffRestClient';

export interface Operation {
  method: string;
  /** A placeholder in braces stands for an id. */
  path: string;
  /** Attempts after the first. */
  maxRetries: number;
  /** The service changes things by GET too. */
  isWrite?: boolean;
}

interface RetryRule extends Pick<Operation, 'maxRetries'> {
  shouldRetry(error: unknown): boolean;
}

export interface RetryConfig {
  /** By method, then by path template. */
  operationsConfig: Record<string, Record<string, RetryRule>>;
}

export interface ClientOptions {
  retryConfig: RetryConfig;
}

interface Parameters {
  id?: string;
  query?: QueryParams;
}

/** Turns an operation of a service definition into a request, and repeats it by the retry rules. */
export class ServiceClient<Definition extends Record<keyof Definition, Operation>> {
  constructor(
    private readonly definition: Definition,
    private readonly transport: MobileBffRestClient,
    private readonly options: ClientOptions,
  ) {}

  protected async transformRequest(
    operation: keyof Definition,
    authorization: string,
    { id = '', query: queryParameters = {} }: Parameters = {},
  ) {
    const { method, path: template, isWrite } = this.definition[operation];
    const path = template.replace(/{\w+}/, () => pathSegment(id));
    const headers = { authorization };
    const rule = this.options.retryConfig.operationsConfig[method]?.[template];
    // The limit is for all attempts together.
    const send = (signal: AbortSignal) =>
      withRetries(
        () => this.transport.request(method, path, { queryParameters, headers, signal }),
        rule,
        signal,
      );
    return isWrite ? abortInTime(send) : sendRead(send);
  }
}

/** Short, because the Discover feed waits for one of these requests. */
const RETRY_STEP_MS = 100;

async function withRetries(send: () => Promise<unknown>, rule: RetryRule | undefined, signal: AbortSignal) {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await send();
    } catch (error) {
      if (signal.aborted) throw error;
      // `shouldRetry` comes first: it also tells the circuit breaker about the last attempt.
      if (!rule?.shouldRetry(error) || attempt > rule.maxRetries) throw error;
      await pause(attempt * RETRY_STEP_MS);
    }
  }
}
