import { type AnalyticsProperties, analyticsOutbox } from './analyticsOutbox';

export interface AnalyticsEvent {
  action: string;
  category?: string;
  label?: string;
  value?: unknown;
  params?: AnalyticsProperties;
}

/** The analytics service. All instances send together; nobody waits for it, and no failure comes back. */
export class AnalyticsClient {
  sendEvent({ action, category, label, value, params }: AnalyticsEvent) {
    analyticsOutbox.track(action, { category, label, value, ...params });
  }

  sendScreenView(screen: string, params?: AnalyticsProperties) {
    analyticsOutbox.track('ScreenView', { screen, ...params });
  }

  /** Records whose recommendation led to the purchase that may follow. */
  set(affiliateCode: string) {
    analyticsOutbox.describeUser({ affiliateCode });
  }

  setUserProperties(properties: Record<string, string>) {
    analyticsOutbox.describeUser(properties);
  }
}
