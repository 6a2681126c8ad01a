/** A card of `InfoItemCarousel`. */
export interface InfoItem {
  id: string;
  title: string;
  description: string;
  count: number;
  /** Replaces "event" or "events" after the count. */
  countLabel?: string;
}

interface VibesList {
  vibesListId: string;
  vibesListName: string;
  vibesListDescription: string;
}

export const mapVibesListToInfoItem = (list: VibesList, count: number): InfoItem => ({
  id: list.vibesListId,
  title: list.vibesListName,
  description: list.vibesListDescription,
  count,
});
