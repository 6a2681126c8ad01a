import { settings } from 'attendee-common/settings';
import { AnalyticsService } from './analytics/AnalyticsService';
import type { Routes } from './backend/routes';
import { checkInRoutes } from './checkIn/checkInRoutes';
import { OrderService } from './orders/OrderService';
import { organizerRoutes, qualitySignalRoutes } from './organizers/organizerRoutes';
import { ticketPages } from './pages/ticketPages';
import { placeRoutes, placeSearchRoutes } from './places/placeRoutes';
import { socialGraphRoutes } from './socialGraph/socialGraphRoutes';
import { translationRoutes } from './translations/translationRoutes';

export type Services = ReturnType<typeof createServices>;

/** Fresh services, without a memory of earlier requests. */
export function createServices() {
  const orders = new OrderService();
  const analytics = new AnalyticsService();

  const platform: Routes = { ...orders.platformRoutes, ...organizerRoutes, ...placeRoutes };
  const webSite: Routes = {
    ...orders.webRoutes,
    ...checkInRoutes,
    ...socialGraphRoutes,
    ...ticketPages(orders),
  };
  const { webHosts, places, translations, heap } = settings;
  const hosts: Record<string, Routes> = {
    [webHosts.dev]: webSite,
    [webHosts.qa]: webSite,
    [webHosts.stag]: webSite,
    [webHosts.prod]: { ...webSite, ...qualitySignalRoutes },
    [places.host]: placeSearchRoutes,
    [translations.host]: translationRoutes,
    [heap.host]: analytics.routes,
  };
  return { orders, analytics, platform, hosts };
}
