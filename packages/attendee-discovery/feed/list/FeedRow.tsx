/*
 * Chooses the renderer for one feed row from its entry's type. The entries arrive ready made from
 * getFeedEntries, so nothing is filtered or ordered here; the list calls this for each row it
 * draws and the choice depends on nothing but the props.
 */
import { FeedPeopleYouMayKnowEntryRenderer } from '../people/FeedPeopleYouMayKnowEntryRenderer';
import { FeedCheckAllVibesEntryRenderer } from '../sections/FeedCheckAllVibesEntryRenderer';
import { FeedGuidesEntryRenderer } from '../sections/FeedGuidesEntryRenderer';
import { FeedHeaderEntryRenderer } from '../sections/FeedHeaderEntryRenderer';
import { FeedInfoItemCarouselEntryRenderer } from '../sections/FeedInfoItemCarouselEntryRenderer';
import { FeedSeparatorEntryRenderer } from '../sections/FeedSeparatorEntryRenderer';
import { FeedSocialGraphEntryRenderer } from '../sections/FeedSocialGraphEntryRenderer';
import { FeedVibeListEntryRenderer } from '../sections/FeedVibeListEntryRenderer';
import type { FeedEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';
import { FeedEventEntryRenderer } from './FeedEventEntryRenderer';

export function FeedRow({ entry, isAuthenticated }: { entry: FeedEntry; isAuthenticated: boolean }) {
  switch (entry.type) {
    // Both event layouts share a renderer, which receives the whole entry and so also its type.
    case FeedEntryType.EventFull:
    case FeedEntryType.EventSmall:
      return <FeedEventEntryRenderer entry={entry} isAuthenticated={isAuthenticated} />;
    case FeedEntryType.Header:
    case FeedEntryType.MediumHeader:
      return <FeedHeaderEntryRenderer entry={entry} />;
    case FeedEntryType.Guides:
      return <FeedGuidesEntryRenderer location={entry.location} />;
    case FeedEntryType.Separator:
      return <FeedSeparatorEntryRenderer />;
    // Not reached on Android through FeedListView, which filters these entries out and places the
    // alerts above the rows instead.
    case FeedEntryType.SocialGraph:
      return <FeedSocialGraphEntryRenderer />;
    case FeedEntryType.VibeList:
      return <FeedVibeListEntryRenderer entry={entry} isAuthenticated={isAuthenticated} />;
    case FeedEntryType.PeopleYouMayKnow:
      return <FeedPeopleYouMayKnowEntryRenderer entry={entry} isAuthenticated={isAuthenticated} />;
    case FeedEntryType.InfoItemCarousel:
      return <FeedInfoItemCarouselEntryRenderer entry={entry} />;
    case FeedEntryType.CheckAllVibes:
      return <FeedCheckAllVibesEntryRenderer entry={entry} />;
    // A type without a case draws nothing, though its entry still counts as a row of the list.
    default:
      return null;
  }
}
