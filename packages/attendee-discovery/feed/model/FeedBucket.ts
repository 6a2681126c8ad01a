import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { BucketSource } from './BucketSource';
import type { BucketType } from './BucketType';
import type { FeedSectionDisplayStyle } from './FeedSectionDisplayStyle';
import type { FeedProfile } from './profiles';

/** Snake-case fields come from the services, camel-case ones from the app. */
export interface FeedBucket {
  /** One of `bucketKeys.ts`, or the id of a vibe list. */
  key: string;
  name?: string;
  subtitle?: string;
  description?: string;
  type?: BucketType;
  display_style?: FeedSectionDisplayStyle;
  bucket_source?: BucketSource;
  /** What the feed shows. */
  events?: DestinationEvent[];
  /** What the see-all screens show, where `events` is shortened. */
  eventsFullList?: DestinationEvent[];
  profiles?: FeedProfile[];
  collections?: unknown[];
  mood_events?: unknown[];
  /** True while the profiles are being fetched again. */
  isLoading?: boolean;
}
