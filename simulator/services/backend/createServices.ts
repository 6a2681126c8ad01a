/*
 * Creates stateful services and sorts their routes, together with fixed route tables, into one
 * table for the platform and one table for each host. The web site's ticket pages get the same
 * order service that supplies the order routes, so both work on one set of orders.
 */
import { settings } from 'attendee-common/settings';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { checkInRoutes } from '../checkIn/checkInService';
import { OrderService } from '../orders/OrderService';
import { organizerRoutes, qualitySignalRoutes } from '../organizers/organizerService';
import { ticketPages } from '../pages/ticketPages';
import { placeRoutes, placeSearchRoutes } from '../places/placeService';
import { socialGraphRoutes } from '../socialGraph/socialGraphService';
import { translationRoutes } from '../translations/translationService';
import type { Routes } from './Service';

export type Services = ReturnType<typeof createServices>;

/** Fresh services, without a memory of earlier requests. */
export function createServices() {
  const orders = new OrderService();
  const analytics = new AnalyticsService();

  // Where two spread tables share a pattern, the later answer replaces the earlier one without any
  // error.
  const platform: Routes = { ...orders.platformRoutes, ...organizerRoutes, ...placeRoutes };
  const webSite: Routes = {
    ...orders.webRoutes,
    ...checkInRoutes,
    ...socialGraphRoutes,
    ...ticketPages(orders),
  };
  const { webHosts, places, translations, heap } = settings;
  // The keys are host names from the settings. Only production adds the quality signals, in a copy
  // that leaves the shared table as it is.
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
