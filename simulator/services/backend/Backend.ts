/*
 * Answers the app's requests in memory and records them. `platform` and `fetch` bring their input
 * into the same shape and pass it to `answer`, which applies faults, then the network switch, then
 * the matching route. They differ in how errors leave: `platform` rejects, while `fetch` turns a
 * `ServiceError` into a response with its status and rejects for a network failure.
 */
import { type Person, people } from '../people/people';
import { createServices } from './createServices';
import { Faults } from './Faults';
import { normalPath } from './paths';
import { findRoute, type Routes, type ServiceRequest } from './Service';
import { ServiceError } from './ServiceError';

export interface RecordedRequest {
  method: string;
  /** "platform" for calls through the host, else the host name. */
  host: string;
  path: string;
  data: Record<string, unknown>;
  headers: Record<string, string>;
  userId: string | null;
}

type SignedInUser = Pick<Person, 'id' | 'name' | 'token'>;

/** Every service that the app speaks to, in one place and with one memory. */
export class Backend {
  readonly faults = new Faults();
  requests: RecordedRequest[] = [];
  /** False makes every request fail as it does without a network. */
  online = true;
  private services = createServices();

  /**
   * A request already under way keeps the routes it started with, so its late answer comes from
   * the old services.
   */
  reset() {
    this.services = createServices();
    this.requests = [];
    this.online = true;
    this.faults.forget();
  }

  /** The platform API as the host hands it on: decoded JSON. */
  platform = async (
    method: 'GET' | 'POST',
    path: string,
    data: Record<string, unknown>,
    user: SignedInUser | null,
  ): Promise<unknown> => {
    const [bare = '', query] = path.split('?');
    return this.answer(this.services.platform, {
      method,
      host: 'platform',
      path: normalPath(bare),
      data: { ...Object.fromEntries(new URLSearchParams(query)), ...data },
      headers: {},
      userId: user?.id ?? null,
    });
  };

  /** Every direct request, by the host names of the settings. */
  fetch = async (input: string | URL | Request, init: RequestInit = {}): Promise<Response> => {
    const url = new URL(input instanceof Request ? input.url : input);
    // `Headers` lowercases the names, so `authorization` is found however the caller spelled it.
    const headers = Object.fromEntries(new Headers(init.headers));
    const token = headers.authorization?.replace(/^Bearer /, '');
    try {
      const answer = await this.answer(this.services.web(url.host), {
        method: (init.method ?? 'GET').toUpperCase(),
        host: url.host,
        path: normalPath(url.pathname),
        data: { ...Object.fromEntries(url.searchParams), ...fieldsOf(init.body) },
        headers,
        userId: Object.values(people).find(person => person.token === token)?.id ?? null,
      });
      return answer instanceof Response ? answer : Response.json(answer);
    } catch (error) {
      if (!(error instanceof ServiceError)) throw error;
      return Response.json({ error: error.message }, { status: error.status });
    }
  };

  private async answer(routes: Routes | undefined, request: RecordedRequest) {
    // Recorded before anything can fail, so requests that get no answer are listed too.
    this.requests.push(request);
    const { method, path, data, userId } = request;
    const met = this.faults.find(method, path);
    // A hanging request goes on to a real answer once the fault is cleared. The network switch is
    // read after the wait, so going offline meanwhile makes it fail.
    if (met?.fault === 'hang') await met.cleared;
    else if (met) return fail(met.fault);
    if (!this.online || !routes) throw networkFailure();

    const route = findRoute(routes, method, path);
    if (!route) throw new ServiceError(404, `Nothing answers ${method} ${path}`);
    const user = Object.values(people).find(person => person.id === userId) ?? null;
    return route.answer({ params: route.params, data, user } satisfies ServiceRequest);
  }
}

/**
 * `{ status: 503 }` throws and becomes an HTTP error in `fetch`; `{ statusCode: 403 }` returns a
 * record, which `fetch` sends with HTTP 200 and the code in its body.
 */
function fail(fault: 'network' | { status: number } | { statusCode: number }) {
  if (fault === 'network') throw networkFailure();
  if ('status' in fault) throw new ServiceError(fault.status);
  return { status_code: fault.statusCode, error: 'ERROR', error_description: 'Something went wrong.' };
}

const networkFailure = () => new TypeError('Network request failed');

/**
 * `{"a":1}` gives its fields, while `[1,2]` has no names and is kept whole as `{ body: [1,2] }`. A
 * body that is empty or not a string adds nothing.
 */
function fieldsOf(body: RequestInit['body']): Record<string, unknown> {
  if (typeof body !== 'string' || body === '') return {};
  const fields: unknown = JSON.parse(body);
  return fields instanceof Object && !Array.isArray(fields) ? { ...fields } : { body: fields };
}
