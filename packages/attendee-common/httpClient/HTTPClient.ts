import { hostModules, type PlatformParams } from '../host';

/**
 * The platform API through the host, which adds the base URL and the user's credentials.
 * Use `platformApi` where you can: here a request has no time limit, and an error can resolve as a record with
 * `status_code`.
 */
export class HTTPClient {
  async get<Answer = unknown>(path: string, params: PlatformParams): Promise<Answer> {
    return (await hostModules.HTTPClientBridge.get(path, given(params))) as Answer;
  }

  async post<Answer = unknown>(path: string, body: Record<string, unknown>): Promise<Answer> {
    return (await hostModules.HTTPClientBridge.post(path, body)) as Answer;
  }
}

/** The native side would send an absent value as the text "null". */
const given = (params: PlatformParams) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined && value !== null));
