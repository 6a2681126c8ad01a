import type { PlatformParams } from '../host';
import { HTTPClient } from '../httpClient/HTTPClient';
import { timeLimits } from '../timeLimits/timeLimits';
import { lateResponse } from '../timeLimits/withTimeLimit';
import { RequestError } from './RequestError';
import { repeatIfCutOff } from './repeatIfCutOff';
import { sendRead } from './sendRead';
import { tellOffline } from './tellOffline';

/** The platform API, through the host. An error record in place of a response rejects with a `RequestError`. */
export const platformApi = {
  /** `hasFallback`: whoever asks goes on without a response, so it isn't waited for as long. */
  get<Result = unknown>(path: string, params: PlatformParams = {}, { hasFallback = false } = {}) {
    const send = () => new HTTPClient().get<Result>(path, params).catch(lateResponse<Result>);
    return sendRead(() => platformAnswer(send()), {
      timeoutMs: hasFallback ? timeLimits.request : undefined,
    });
  },
  /**
   * `isRead`: it changes nothing, as a search does, so it may be sent again after the phone has cut it off. Its time
   * limit stays that of a write: by then the user may search for something else.
   */
  post<Result = unknown>(path: string, body: Record<string, unknown> = {}, { isRead = false } = {}) {
    const send = () => platformAnswer(tellOffline(() => new HTTPClient().post<Result>(path, body)));
    return isRead ? repeatIfCutOff(send) : send();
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
