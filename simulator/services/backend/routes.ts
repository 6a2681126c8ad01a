import { matchRoute } from './paths';
import { ServiceError } from './ServiceError';

export interface ServiceRequest {
  /** What stood at the ":names" of the route. */
  params: Record<string, string>;
  /** Query parameters and the fields of the body together. */
  data: Record<string, unknown>;
  user: ServiceUser | null;
}

export interface ServiceUser {
  id: string;
  name: string;
}

/** "METHOD /path/:name" and what answers it: JSON data, or a `Response` where more than that matters. */
export type Routes = Record<string, (request: ServiceRequest) => unknown>;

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
