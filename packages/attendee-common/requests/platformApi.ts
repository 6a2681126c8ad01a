import type { PlatformParams } from '../host';
import { HTTPClient } from '../httpClient/HTTPClient';
import { withTimeLimit } from '../timeLimits/withTimeLimit';
import { RequestError } from './RequestError';
import { type ReadOptions, sendRead } from './sendRead';
import { tellOffline } from './tellOffline';

/** The platform API, through the host. An error record in place of a response rejects with a `RequestError`. */
export const platformApi = {
  get<Result = unknown>(path: string, params: PlatformParams = {}, options?: ReadOptions) {
    return sendRead(() => platformAnswer(new HTTPClient().get<Result>(path, params)), options);
  },
  /** `isRead`: it changes nothing, as a search does, so it may be sent again. */
  post<Result = unknown>(
    path: string,
    body: Record<string, unknown> = {},
    { isRead = false, ...options }: ReadOptions & { isRead?: boolean } = {},
  ) {
    const send = () => platformAnswer(tellOffline(() => new HTTPClient().post<Result>(path, body)));
    return isRead ? sendRead(send, options) : withTimeLimit(send());
  },
};

/** The host can resolve a failed request, with a record that holds `status_code`. This turns it into a rejection. */
export async function platformAnswer<Result>(request: Promise<Result>): Promise<Result> {
  const response = await request;
  if (!isErrorRecord(response)) return response;
  const { status_code, error_description } = response;
  throw new RequestError(
    Number(status_code),
    error_description ?? `The platform answered ${status_code}`,
    response,
  );
}

interface ErrorRecord {
  status_code: number;
  error_description?: string;
}

const isErrorRecord = (response: unknown): response is ErrorRecord =>
  typeof response === 'object' && response !== null && 'status_code' in response;
