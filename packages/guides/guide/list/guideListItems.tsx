/*
 * Builds the rows of the guide list as plain data: each builder takes what its component needs and
 * returns a one-element array with an item type, a key and a function that renders the component.
 * Nothing is rendered until `render` is called, and the arrays can be spread into one list. A
 * skeleton row carries the same item type as the row it stands in for.
 */
import type { ComponentProps, ReactElement } from 'react';
import { EventRow } from './eventCard/EventRow';
import { SmallEventCardSkeleton } from './eventCard/SmallEventCardSkeleton';
import { GuideListHeader } from './header/GuideListHeader';
import { GuideListHeaderSkeleton } from './header/GuideListHeaderSkeleton';
import { GuideOwnerAttribution } from './owner/GuideOwnerAttribution';
import { GuideOwnerAttributionSkeleton } from './owner/GuideOwnerAttributionSkeleton';

/**
 * Each value equals its key, which is what lets the type below be derived from the keys.
 */
export const GuideListItemType = {
  HeaderItem: 'HeaderItem',
  OwnerAttribution: 'OwnerAttribution',
  Event: 'Event',
  SectionLabel: 'SectionLabel',
} as const;
export type GuideListItemType = keyof typeof GuideListItemType;

export interface GuideListItem {
  itemType: GuideListItemType;
  key: string;
  render: () => ReactElement;
}

export const GuideHeaderItem = (props: ComponentProps<typeof GuideListHeader>) =>
  row(GuideListItemType.HeaderItem, props.guide.guideId, () => <GuideListHeader {...props} />);

export const GuideHeaderSkeletonItem = (props: ComponentProps<typeof GuideListHeaderSkeleton>) =>
  row(GuideListItemType.HeaderItem, 'header_skeleton', () => <GuideListHeaderSkeleton {...props} />);

/**
 * `||` makes an empty profile id fall back to 'owner' as well, not just a missing one.
 */
export const GuideOwnerAttributionItem = (props: ComponentProps<typeof GuideOwnerAttribution>) =>
  row(GuideListItemType.OwnerAttribution, props.guide.owner.profileId || 'owner', () => (
    <GuideOwnerAttribution {...props} />
  ));

export const GuideOwnerAttributionSkeletonItem = () =>
  row(GuideListItemType.OwnerAttribution, 'attribution_skeleton', () => <GuideOwnerAttributionSkeleton />);

export const SmallEventCardItem = (props: ComponentProps<typeof EventRow>) =>
  row(GuideListItemType.Event, props.event.eventId, () => <EventRow {...props} />);

/**
 * The index keeps sibling keys apart: 2 gives `small_event_card_skeleton_2`, and a repeated index
 * would repeat the key.
 */
export const SmallEventCardSkeletonItem = (index: number) =>
  row(GuideListItemType.Event, `small_event_card_skeleton_${index}`, () => <SmallEventCardSkeleton />);

/** Rows of the same type reuse each other's views. */
export const getItemType = (item: GuideListItem) => item.itemType;

function row(itemType: GuideListItemType, key: string, render: () => ReactElement): GuideListItem[] {
  return [{ itemType, key, render }];
}
