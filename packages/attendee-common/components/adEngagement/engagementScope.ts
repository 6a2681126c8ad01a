import { createContext, use } from 'react';
import type { QVLocation } from '../../features/location/QVLocation';
import { PromotedInterface } from './promotedListings';

/** What the user was looking for when a listing was shown. */
export interface RetrivalContext {
  date_filters?: unknown;
  query_text?: string;
  is_online: boolean;
  place_id?: string;
}

export const EngagementInterfaceContext = createContext<PromotedInterface>(PromotedInterface.HOMEPAGE);

/** The feed's bucket, or the part of the search. */
export const EngagementSubInterfaceContext = createContext<string>('react');

export const EngagementRetrivalContext = createContext<RetrivalContext>({ is_online: false });

/** Where the calling component shows its listing. */
export function useEngagementScope() {
  return {
    engagementInterface: use(EngagementInterfaceContext),
    engagementSubInterface: use(EngagementSubInterfaceContext),
    engagementRetrivalContext: use(EngagementRetrivalContext),
  };
}

/** A location without a place and a position stands for events that take place online. */
export function getRetrivalContext(location?: QVLocation | null, query?: string): RetrivalContext {
  return {
    query_text: query || undefined,
    is_online: Boolean(location && !location.place_id && !location.coordinates),
    place_id: location?.place_id,
  };
}
