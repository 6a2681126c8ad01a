/*
 * Turns what a card or screen knows about an event into flat properties, under different names for
 * each of two services. Both builders take the same input, share the helpers for discounts and
 * texts, and drop undefined entries at the end. The caller's custom metadata is spread last, so it
 * replaces a derived value of the same name.
 */
import type { AnalyticsScreen } from '../experiments/taxonomy';
import { getDeviceType } from './getDeviceType';
import { getPlatformLabel } from './getPlatformLabel';

/** The analytics service and the experiment service. */
export const TrackingClient = { HEAP: 0, STATSIG: 1 } as const;
/**
 * The union of the values above, 0 | 1, under the same name as the object.
 */
export type TrackingClient = (typeof TrackingClient)[keyof typeof TrackingClient];

export interface AnalyticsEventMetadata {
  id?: string;
  title?: string;
  /**
   * An empty text says that there is no video and is reported as 'false'; a missing one is not
   * reported.
   */
  videoURL?: string;
  badge?: string;
  discountBadge?: { type: string; amount?: unknown };
  isPromoted?: boolean;
  engagementMetadata?: { rank?: number; page?: number };
}

/** What a card or a screen knows about the event that it shows, and where it shows it. */
export interface TrackEventBaseVars {
  screen?: AnalyticsScreen;
  heapCategory?: string;
  /**
   * Missing counts as logged out for the experiment service; the analytics service is not told.
   */
  isAuthenticated?: boolean;
  /** The feed's bucket, or the list. */
  bucketKey?: string;
  customMetadata?: Record<string, string>;
  eventMetadata?: AnalyticsEventMetadata;
}

type AnalyticsMetadata = Record<string, unknown>;

export function getAnalyticsMetadata(client: TrackingClient, vars: TrackEventBaseVars): AnalyticsMetadata {
  switch (client) {
    case TrackingClient.HEAP:
      return getHeapMetadata(vars);
    case TrackingClient.STATSIG:
      return getStatsigMetadata(vars);
    default:
      // The types rule this out, so only a cast or untyped value gets here.
      throw new Error(`Unsupported tracking platform: ${client}`);
  }
}

/** The properties of an event for the analytics service. */
export function getHeapMetadata({
  heapCategory,
  customMetadata,
  eventMetadata: event = {},
}: TrackEventBaseVars) {
  return given({
    category: heapCategory || undefined,
    event_id: event.id || undefined,
    event_title: event.title || undefined,
    event_has_video: typeof event.videoURL === 'string' ? String(event.videoURL !== '') : undefined,
    is_ad: textOf(event.isPromoted),
    rank: textOf(event.engagementMetadata?.rank),
    page: textOf(event.engagementMetadata?.page),
    ...discountOf(event),
    ...customMetadata,
  });
}

/** The metadata of an event for the experiment service. */
export function getStatsigMetadata({ eventMetadata: event = {}, ...vars }: TrackEventBaseVars) {
  return given({
    Screen: vars.screen,
    Platform: getPlatformLabel(),
    'Device Type': getDeviceType(),
    'Logged In': String(Boolean(vars.isAuthenticated)),
    RecListName: vars.bucketKey || undefined,
    badge_label: event.badge || undefined,
    is_ad: textOf(event.isPromoted),
    Rank: textOf(event.engagementMetadata?.rank),
    ...discountOf(event),
    ...vars.customMetadata,
  });
}

/**
 * The amount keeps its type, unlike the other values: 10 stays a number. Without a badge neither
 * key is added.
 */
const discountOf = ({ discountBadge }: AnalyticsEventMetadata) =>
  discountBadge ? { discount_type: String(discountBadge.type), discount_amount: discountBadge.amount } : {};

/**
 * Tests for null and undefined rather than for truth, so that rank 0 becomes '0' and false becomes
 * 'false'.
 */
const textOf = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/**
 * An undefined category left in here would overwrite the default one when AnalyticsClient spreads
 * the params over it.
 */
const given = (metadata: AnalyticsMetadata): AnalyticsMetadata =>
  Object.fromEntries(Object.entries(metadata).filter(([, value]) => value !== undefined));
