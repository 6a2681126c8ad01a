/*
 * Wires the whole simulated back end together: it creates the services, hands shared ones to those
 * that depend on them, and merges their routes into a table for the platform and one for each
 * host. Services whose state outlives a restart are also gathered in `persistent`. Every call
 * builds new instances, but the calendar is one object for the whole program and is reset instead.
 */
import { settings } from 'attendee-common/settings';
import { AccountService, UPLOAD_HOST } from './account/AccountService';
import { AnalyticsService } from './analytics/AnalyticsService';
import { mergeRoutes, type Routes } from './backend/routes';
import { ChangeService } from './changes/ChangeService';
import { ChatService } from './chat/ChatService';
import { checkInRoutes } from './checkIn/checkInRoutes';
import { calendar } from './events/calendar';
import { categoryRoutes } from './events/categoryRoutes';
import { savedEventRoutes } from './events/savedEventRoutes';
import { cityBrowseRoutes } from './feed/cityBrowseRoutes';
import { friendsEventsRoutes } from './feed/friendsEventsRoutes';
import { recommendationRoutes } from './feed/recommendationRoutes';
import { vibeListRoutes } from './feed/vibeListRoutes';
import { followingRoutes } from './following/followingRoutes';
import { privateProfileRoutes } from './following/privateProfileRoutes';
import { GuideService } from './guides/GuideService';
import { catalogueRoutes, InterestService } from './interests/InterestService';
import { NotificationService } from './notifications/NotificationService';
import { suggestedOrganizerRoutes } from './onboarding/suggestedOrganizerRoutes';
import { OrderService } from './orders/OrderService';
import { organizerPageRoutes } from './organizers/organizerPageRoutes';
import { organizerRoutes, qualitySignalRoutes } from './organizers/organizerRoutes';
import { ticketPages } from './pages/ticketPages';
import { Relationships } from './people/Relationships';
import { placeRoutes, placeSearchRoutes } from './places/placeRoutes';
import { RefundService } from './refunds/RefundService';
import { searchRoutes } from './search/searchRoutes';
import { suggestionRoutes } from './search/suggestionRoutes';
import { SocialGraphService } from './socialGraph/SocialGraphService';
import { socialGraphRoutes } from './socialGraph/socialGraphRoutes';
import { translationRoutes } from './translations/translationRoutes';

/** Fresh services, without a memory of earlier requests. */
export function createServices() {
  // Without this, new services would go on counting event dates from the first start of the
  // previous ones.
  calendar.state = {};
  const orders = new OrderService();
  // Refunds and changes get the same order service, so a ticket moved by a change is moved for the
  // order routes as well.
  const refunds = new RefundService(orders);
  const changes = new ChangeService(orders);
  const analytics = new AnalyticsService();
  // This one instance goes to the social graph, the guides and three route tables of the web site,
  // so they all look at the same relationships. A second instance would split them.
  const relationships = new Relationships();
  const socialGraph = new SocialGraphService(relationships);
  const guides = new GuideService(relationships);
  // Chats stay out of `persistent`, as do the analytics, so they are gone after a restart.
  const chat = new ChatService();
  const accounts = new AccountService();
  const interests = new InterestService();
  const notifications = new NotificationService();

  /** The `state` of these services, which is plain JSON, survives a restart of the app. */
  const persistent = {
    // First, because restored orders are dated by it.
    calendar,
    orders,
    refunds,
    changes,
    relationships,
    socialGraph,
    guides,
    accounts,
    interests,
    notifications,
  };

  // A route defined twice throws here, at creation: "GET /a/:x" and "GET /a/:y" count as the same.
  // A fixed segment against a name, as in "GET /a/b" and "GET /a/:x", is not caught; there the
  // table listed first wins, so the order of the arguments matters.
  const platform = mergeRoutes(
    orders.platformRoutes,
    accounts.platformRoutes,
    interests.platformRoutes,
    categoryRoutes,
    cityBrowseRoutes,
    followingRoutes,
    notifications.routes,
    recommendationRoutes,
    organizerPageRoutes,
    organizerRoutes,
    placeRoutes,
    savedEventRoutes,
    searchRoutes,
    suggestionRoutes,
    suggestedOrganizerRoutes,
  );
  const webSite = mergeRoutes(
    orders.webRoutes,
    refunds.routes,
    changes.webRoutes,
    checkInRoutes,
    friendsEventsRoutes(relationships),
    vibeListRoutes,
    guides.routes,
    privateProfileRoutes(relationships, socialGraph),
    socialGraphRoutes(relationships),
    socialGraph.routes,
    ticketPages(orders),
  );
  const publicApi = mergeRoutes(changes.apiRoutes, accounts.apiRoutes);
  const { webHosts, regionalWebHosts, places, translations, heap } = settings;
  // Later entries replace earlier ones for the same host, so Germany must come after the general
  // regional entry, which would otherwise give it the English catalogue.
  const hosts: Record<string, Routes> = {
    ...Object.fromEntries(Object.values(regionalWebHosts).map(host => [host, catalogueRoutes('en')])),
    [regionalWebHosts.germany]: catalogueRoutes('de'),
    [webHosts.dev]: webSite,
    [webHosts.qa]: mergeRoutes(webSite, chat.routes),
    [webHosts.stag]: webSite,
    [webHosts.prod]: mergeRoutes(webSite, qualitySignalRoutes, catalogueRoutes('en')),
    [settings.searchHosts.qa]: chat.routes,
    [settings.searchHosts.prod]: chat.routes,
    [settings.apiHosts.qa]: publicApi,
    [settings.apiHosts.prod]: publicApi,
    [UPLOAD_HOST]: accounts.storageRoutes,
    [places.host]: placeSearchRoutes,
    [translations.host]: translationRoutes,
    [heap.host]: analytics.routes,
  };
  // The persistent services appear twice, by name and as a group, but both lead to the same
  // instances.
  return { ...persistent, analytics, chat, persistent, platform, hosts };
}
