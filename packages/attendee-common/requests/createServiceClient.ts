import { whileSameAccount } from '../account/accountScope';
import { Authentication } from '../authentication/Authentication';
import { EnvironmentModule } from '../environment/EnvironmentModule';
import { hostForEnvironment } from '../environment/hostForEnvironment';
import { type QueryParams, withQuery } from './encodeQuery';
import { type JsonRequest, sendInTime, sendJson, type TokenPlacement } from './fetchJson';

export interface ServiceConfig {
  /** The host of each environment, from the settings. */
  hosts?: Partial<Record<string, string>>;
  /** For every other environment. Without it, requests there reject with "Unknown environment: <name>". */
  defaultHost?: string;
  /** Between the host and a request's path; starts with a slash and doesn't end with one. */
  basePath?: string;
  /** Defaults to "header". */
  tokenIn?: TokenPlacement | 'none';
  /** Sent when there is no user token. */
  guestToken?: string;
  headers?: Record<string, string>;
}

export interface ServiceRequest extends Omit<JsonRequest, 'method' | 'token' | 'secret' | 'acceptsText'> {
  params?: QueryParams;
  /** Replaces the signed-in user's token; null makes it a guest's request. */
  token?: string | null;
  /** Replaces the environment that the host reports. */
  environment?: string;
}

export type ServiceClient = ReturnType<typeof createServiceClient>;

/**
 * A client for a service that the app calls directly. Environment and token are read anew for each request.
 * Paths start with a slash; results and errors are those of `fetchJson`.
 */
export function createServiceClient(config: ServiceConfig) {
  async function baseUrl(environment?: string): Promise<string> {
    const { hosts = {}, defaultHost, basePath = '' } = config;
    const name = environment ?? (await EnvironmentModule.environmentName());
    return hostForEnvironment(hosts, name, defaultHost) + basePath;
  }

  async function credentials({ token, tokenIn }: ServiceRequest): Promise<JsonRequest> {
    const placement = tokenIn ?? config.tokenIn;
    if (placement === 'none') return {};
    const userToken =
      // Nothing that one user has asked for goes out with the next user's token.
      token === undefined ? await whileSameAccount(Authentication.getAuthenticationToken()) : token;
    return { token: userToken || config.guestToken, tokenIn: placement };
  }

  const sender =
    (method: string) =>
    <Result = unknown>(path: string, request: ServiceRequest = {}): Promise<Result> =>
      // The host may take long to renew a token, so the limit is for all steps together.
      sendInTime({ ...request, method }, async signal => {
        const { environment, params = {}, headers, body } = request;
        const [base, token] = await Promise.all([baseUrl(environment), credentials(request)]);
        return sendJson<Result>(
          withQuery(base + path, params),
          { method, headers: { ...config.headers, ...headers }, body, ...token },
          signal,
        );
      });

  return { baseUrl, get: sender('GET'), post: sender('POST'), put: sender('PUT'), delete: sender('DELETE') };
}

/** For services that expect it on every request, also on those without a body. */
export const JSON_CONTENT_TYPE = { 'Content-Type': 'application/json' };
