import { hostModules, type PlatformParams } from '../host';

/**
 * The platform API by way of the host, which adds the address and the user's credentials.
 * The caller names the shape of the answer; `platformAnswer` turns an error that came as an answer into a failure.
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
