import { abortInTime, pathSegment } from 'attendee-common';
import type { Coordinates } from '../model/Guide';
import type { Transport } from './MobileBffRestClient';

export interface Parameter {
  name: string;
  in: 'header' | 'path' | 'query';
  type: 'string' | 'boolean' | 'Coordinates';
  required: boolean;
}

export interface ServiceDefinition<Operation extends string> {
  operationIdToMethodAndPath: Record<Operation, { method: string; path: string }>;
  headersByOperation: Partial<Record<Operation, Parameter[]>>;
  pathParamsByOperation: Partial<Record<Operation, Parameter[]>>;
  queryParamByOperation: Partial<Record<Operation, Parameter[]>>;
}

interface RetryRule {
  /** Attempts after the first. */
  maxRetries: number;
  shouldRetry(error: unknown): boolean;
}

export interface RetryConfig {
  /** By method, then by path template. */
  operationsConfig: Record<string, Record<string, RetryRule>>;
}

export interface ClientOptions {
  retryConfig?: RetryConfig;
}

type Query = Record<string, boolean | Coordinates | undefined>;

/** Turns an operation of a service definition into a request, and repeats it by the retry rules. */
export class ServiceClient<Operation extends string> {
  constructor(
    private readonly definition: ServiceDefinition<Operation>,
    private readonly transport: Transport,
    private readonly options: ClientOptions,
  ) {}

  /** `values` are the path parameters followed by the headers, in the definition's order. */
  protected async transformRequest(operation: Operation, values: string[], query: Query = {}) {
    const { definition } = this;
    const { method, path: template } = definition.operationIdToMethodAndPath[operation];
    const pathParams = definition.pathParamsByOperation[operation] ?? [];
    const path = pathParams.reduce(
      (filled, { name }, index) => filled.replace(`{${name}}`, pathSegment(values[index] ?? '')),
      template,
    );
    const headers = Object.fromEntries(
      (definition.headersByOperation[operation] ?? []).map(({ name }, index) => [
        name,
        values[pathParams.length + index] ?? '',
      ]),
    );
    const queryParameters = Object.fromEntries(
      (definition.queryParamByOperation[operation] ?? []).map(({ name }) => {
        const value = query[name];
        return [name, typeof value === 'object' ? coordinatesText(value) : value];
      }),
    );
    // The limit is for all attempts together.
    return abortInTime(signal =>
      withRetries(
        () => this.transport.request(method, path, { queryParameters, headers, signal }),
        this.options.retryConfig?.operationsConfig[method]?.[template],
      ),
    );
  }
}

const coordinatesText = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;

/** Short, because the Discover feed waits for one of these requests. */
const RETRY_STEP_MS = 100;

async function withRetries(send: () => Promise<unknown>, rule: RetryRule | undefined) {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await send();
    } catch (error) {
      // `shouldRetry` comes first: it also tells the circuit breaker about the last attempt.
      if (!rule?.shouldRetry(error) || attempt > rule.maxRetries) throw error;
      await pause(attempt * RETRY_STEP_MS);
    }
  }
}

const pause = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));
