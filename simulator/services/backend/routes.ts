import { matchRoute, segmentsOf } from './paths';
import { ServiceError } from './ServiceError';

export interface ServiceRequest {
  /** What stood at the ":names" of the route. */
  params: Record<string, string>;
  /** Query parameters and the fields of the body together. */
  data: Record<string, unknown>;
  /** Names in lower case. Calls through the host have none. */
  headers: Record<string, string>;
  /** The bearer token, or else the `token` parameter. A guest token has no `user`. */
  token: string | null;
  user: ServiceUser | null;
  /** What the host holds for `user`; empty for a guest. */
  account: HostAccount;
}

export interface HostAccount {
  bookmarks: string[];
  followedOrganizers: string[];
}

export interface ServiceUser {
  id: string;
  name: string;
}

/** "METHOD /path/:name" and what answers it: JSON data, or a `Response` where more than that matters. */
export type Routes = Record<string, (request: ServiceRequest) => unknown>;

/** Throws if two of the tables define the same route, whatever they call its parameters. */
export function mergeRoutes(...tables: Routes[]): Routes {
  const defined = new Set<string>();
  for (const pattern of tables.flatMap(Object.keys)) {
    const shape = segmentsOf(pattern.replace(/:\w+/g, ':')).join('/');
    if (defined.has(shape)) throw new Error(`The route ${pattern} is defined twice`);
    defined.add(shape);
  }
  return Object.assign({}, ...tables);
}

/** The first route that fits. */
export function findRoute(routes: Routes, method: string, path: string) {
  for (const [pattern, answer] of Object.entries(routes)) {
    const params = matchRoute(pattern, method, path);
    if (params) return { params, answer };
  }
  return null;
}

export function signedIn(user: ServiceUser | null): ServiceUser {
  if (!user) throw new ServiceError(401, 'Nobody is signed in');
  return user;
}
