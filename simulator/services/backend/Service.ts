import type { Person } from '../people/people';
import { matchRoute } from './paths';

export interface ServiceRequest {
  /** What stood at the ":names" of the route. */
  params: Record<string, string>;
  /** Query parameters and the fields of the body together. */
  data: Record<string, unknown>;
  user: Person | null;
}

/** An answer is plain JSON data, or a `Response` where status, headers or a page matter. */
export type Answer = unknown;

/** "METHOD /path/:name" and what answers it; the first that fits wins. */
export type Routes = Record<string, (request: ServiceRequest) => Answer>;

export function findRoute(routes: Routes, method: string, path: string) {
  for (const [pattern, answer] of Object.entries(routes)) {
    const params = matchRoute(pattern, method, path);
    if (params) return { params, answer };
  }
  return null;
}
