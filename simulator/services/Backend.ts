import { type Fault, Faults } from './backend/Faults';
import { matchRoute, normalPath } from './backend/paths';
import { findRoute, type HostAccount, type Routes, type ServiceUser } from './backend/routes';
import { refusal, rejectNatively, ServiceError } from './backend/ServiceError';
import { createServices } from './createServices';

export interface RecordedRequest {
  method: string;
  /** "platform" for calls through the host, else the address before the path. */
  host: string;
  path: string;
  /** Query parameters and the fields of the body together. */
  data: Record<string, unknown>;
  headers: Record<string, string>;
  user: ServiceUser | null;
  /** The HTTP status, or "network" for a request that got no response. Undefined while it is pending. */
  status?: number | 'network';
}

/** React Native's types know less of a request than Node and browsers do. */
type StandardRequest = Request & { redirect?: string; signal: { reason?: unknown } };

const NO_ACCOUNT: HostAccount = { bookmarks: [], followedOrganizers: [] };

/** Every service that the app speaks to, in one place and with one memory. */
export class Backend {
  readonly faults = new Faults();
  requests: RecordedRequest[] = [];
  /** False makes every request fail as it does without a network. */
  online = true;
  /** The host keeps the saved events and followed organizers; it sets this when it is installed. */
  accountOf: (userId: string) => HostAccount | undefined = () => undefined;
  private services = createServices();

  get orders() {
    return this.services.orders;
  }

  get refunds() {
    return this.services.refunds;
  }

  get changes() {
    return this.services.changes;
  }

  get analytics() {
    return this.services.analytics;
  }

  get socialGraph() {
    return this.services.socialGraph;
  }

  get guides() {
    return this.services.guides;
  }

  get notifications() {
    return this.services.notifications;
  }

  get accounts() {
    return this.services.accounts;
  }

  get interests() {
    return this.services.interests;
  }

  get chat() {
    return this.services.chat;
  }

  get relationships() {
    return this.services.relationships;
  }

  /** What the services remember, as JSON data for `restore`. */
  snapshot(): Record<string, unknown> {
    return Object.fromEntries(
      Object.entries(this.services.persistent).map(([name, { state }]) => [name, state]),
    );
  }

  restore(snapshot: Record<string, unknown>) {
    for (const [name, service] of Object.entries<{ state: unknown }>(this.services.persistent))
      if (name in snapshot) service.state = snapshot[name];
  }

  reset() {
    this.services = createServices();
    this.requests = [];
    this.online = true;
    this.faults.forget();
  }

  /** The requests to one endpoint, written as for `faults`, oldest first. */
  requestsTo(endpoint: string) {
    return this.requests.filter(({ method, path }) => matchRoute(endpoint, method, path, true));
  }

  /** The platform API as the host hands it on: decoded JSON, and a native rejection for an error. */
  platform = async (
    method: 'GET' | 'POST',
    path: string,
    data: Record<string, unknown>,
    user: ServiceUser | null,
  ): Promise<unknown> => {
    const [bare = '', query] = path.split('?');
    const answer = await this.answer(this.services.platform, {
      method,
      host: 'platform',
      path: normalPath(bare),
      data: { ...Object.fromEntries(new URLSearchParams(query)), ...data },
      headers: {},
      user,
    }).catch(rejectNatively);
    return JSON.parse(JSON.stringify(answer));
  };

  /** Every direct request, by the hosts of the settings. */
  fetch = async (input: Parameters<typeof globalThis.fetch>[0], init?: RequestInit): Promise<Response> => {
    const request: StandardRequest = new Request(input, init);
    const { origin, pathname, searchParams, href } = new URL(request.url);
    const headers = Object.fromEntries(request.headers);
    const data = { ...Object.fromEntries(searchParams), ...(await readBody(request)) };
    const answering = this.answer(this.services.hosts[origin], {
      method: request.method,
      host: origin,
      path: normalPath(pathname),
      data,
      headers,
      user: this.services.accounts.userOf(tokenOf({ headers, data })),
    });
    const answer = await Promise.race([answering.catch(errorResponse), aborted(request.signal)]);
    const response = answer instanceof Response ? answer : Response.json(answer);
    const next = response.headers.get('location');
    if (next && request.redirect === 'follow')
      return this.fetch(new URL(next, href).href, { headers: request.headers });
    return Object.defineProperty(response, 'url', { value: href });
  };

  private async answer(routes: Routes | undefined, request: RecordedRequest) {
    this.requests.push(request);
    try {
      const result = await this.route(routes, request);
      request.status = statusOf(result);
      return result;
    } catch (error) {
      request.status = error instanceof ServiceError ? error.status : 'network';
      throw error;
    }
  }

  private async route(routes: Routes | undefined, request: RecordedRequest) {
    const { method, path, data, headers, user } = request;
    if (!this.online) throw networkFailure();
    const met = this.faults.find(method, path);
    if (met?.fault === 'hang') await met.cleared;
    else if (met) return failed(met.fault);
    if (!this.online || !routes) throw networkFailure();

    const route = findRoute(routes, method, path);
    if (!route) throw new ServiceError(404, `Nothing answers ${method} ${path}`);
    const account = (user && this.accountOf(user.id)) ?? NO_ACCOUNT;
    return route.answer({ params: route.params, data, headers, token: tokenOf(request), user, account });
  }
}

function tokenOf({ headers, data }: Pick<RecordedRequest, 'headers' | 'data'>) {
  return (
    headers.authorization?.replace(/^Bearer /, '') ?? (typeof data.token === 'string' ? data.token : null)
  );
}

function statusOf(result: unknown) {
  if (result instanceof Response) return result.status;
  return (result as { status_code?: number } | null | undefined)?.status_code ?? 200;
}

function failed(fault: Exclude<Fault, 'hang'>) {
  if (fault === 'network') throw networkFailure();
  if ('status' in fault) throw new ServiceError(fault.status);
  return refusal('Something went wrong.', fault.statusCode);
}

const networkFailure = () => new TypeError('Network request failed');

function errorResponse(error: unknown) {
  if (!(error instanceof ServiceError)) throw error;
  return Response.json({ error: error.message }, { status: error.status });
}

const aborted = (signal: StandardRequest['signal']) =>
  new Promise<never>((_, reject) => {
    if (signal.aborted) reject(signal.reason);
    signal.addEventListener('abort', () => reject(signal.reason));
  });

/** A file of a multipart body stays a `File`. */
async function readBody(request: Request): Promise<Record<string, unknown>> {
  if (request.headers.get('content-type')?.startsWith('multipart/form-data'))
    return Object.fromEntries((await request.formData()) as unknown as Iterable<[string, unknown]>);
  const body = await request.text();
  if (!body.startsWith('{')) return Object.fromEntries(new URLSearchParams(body));
  return JSON.parse(body);
}
