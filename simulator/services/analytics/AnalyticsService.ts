import { settings } from 'attendee-common/settings';
import type { Routes, ServiceRequest } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';

interface SentEvent {
  event: string;
  properties: Record<string, unknown>;
  /** Who it is about, as the app names that person or device. */
  identity?: string;
  user_id?: string;
  timestamp?: string;
}

/** Keeps what the app tells the analytics service, for tests and for a look from the console. */
export class AnalyticsService {
  readonly events: SentEvent[] = [];
  userProperties: Record<string, unknown> = {};

  readonly routes: Routes = {
    /** One event, or a batch under "events". */
    'POST /api/track': ({ data }) => {
      checkAppId(data);
      const { app_id, events, ...single } = data;
      const sent = (Array.isArray(events) ? events : [single]) as SentEvent[];
      this.events.push(...sent.map(each => ({ ...each, properties: each.properties ?? {} })));
      return {};
    },
    'POST /api/add_user_properties': ({ data }) => {
      checkAppId(data);
      this.userProperties = { ...this.userProperties, ...(data.properties as Record<string, unknown>) };
      return {};
    },
  };

  /** The properties of each event with this name, oldest first. */
  named(event: string) {
    return this.events.filter(sent => sent.event === event).map(({ properties }) => properties);
  }
}

function checkAppId({ app_id }: ServiceRequest['data']) {
  const known: unknown[] = Object.values(settings.heap.appIds);
  if (!known.includes(app_id)) throw new ServiceError(400, 'The app id is not known');
}
