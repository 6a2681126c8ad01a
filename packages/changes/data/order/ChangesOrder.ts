export interface ChangesOrder {
  id: string;
  event: ChangesEvent;
  /** Without refunded and cancelled tickets, and without those for reserved seats. */
  items: ChangesItem[];
}

export interface ChangesEvent {
  /** Goes back to the service in the form in which it came. */
  id: string | number;
  /** Empty for an event without a logo. */
  image: string;
  name: string;
  start: EventStart;
  online: boolean;
}

export interface EventStart {
  /** The time at the venue, without an offset. */
  local: string;
  utc?: string;
  timezone?: string;
}

/** One ticket of the order. */
export interface ChangesItem {
  /** The attendee's id. */
  id: string;
  seat?: string;
  /** The ticket class's id. */
  type: string;
  /** The ticket class's name. */
  name: string;
  /** The attendee's name. */
  attendee: string;
  gross: {
    /** In minor units. */
    value: number;
    display: string;
    currency: string;
  };
}

/** What a change turns into something else. */
export interface OriginalTicket {
  /** The order's id. */
  order: string;
  /** The attendee's id. */
  attendee: string;
  event: ChangesEvent['id'];
  type: ChangesItem['type'];
}
