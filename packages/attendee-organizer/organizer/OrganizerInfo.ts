/** An organizer as far as it is known. The host gives at least the id. */
export interface OrganizerInfo {
  /** The public id. */
  id: string;
  name?: string | null;
  imageUrl?: string | null;
  numFollowers?: number | null;
  /** A handle, with or without "@", or an address. */
  twitter?: string | null;
  /** The name of a page, or an address. */
  facebook?: string | null;
  websiteUrl?: string | null;
  isVerified?: boolean | null;
  /** A count with its unit, ready to show. */
  hostingTime?: string | null;
  /** How many events the organizer has hosted. */
  totalEvents?: number | null;
}
