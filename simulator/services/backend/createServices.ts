import type { Routes } from './Service';

/** Fresh services without a memory of earlier requests. */
export function createServices() {
  const platform: Routes = {
    'GET /users/me/orders': () => ({ orders: [], pagination: { has_more_items: false } }),
  };
  return { platform, web: (_host: string): Routes | undefined => undefined };
}
