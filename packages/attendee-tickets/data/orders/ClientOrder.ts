import type { DateRecord } from './OrderResponse';

/**
 * An order as every ticket screen knows it. The offline cache stores it as it is: a change of a name or of the
 * nesting needs a new schema version there. A new field needs none; `readClientOrder` gives older entries its default.
 */
export interface ClientOrder {
  id: string;
  isGiftedTicket: boolean;
  event: ClientEvent;
  attendees: ClientAttendee[];
  refundRequests: ClientRefundRequest[];
  created?: string;
  changed?: string;
  status: string;
  isPendingOrderForm?: boolean;
  email?: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  costs: ClientCosts;
  timeRemaining: number | null;
}

export interface ClientEvent {
  id: string;
  title: string;
  url: string;
  /** As the platform names it, see `EventStatus`. */
  status: string;
  start: DateRecord;
  end: DateRecord;
  organizerId: string;
  hideStartDate: boolean;
  hideEndDate: boolean;
  logoUrl?: string;
  venueName: string;
  venueCity: string;
  venueRegion: string;
  venueCountry: string;
  isOnlineEvent: boolean;
  /** Tickets with a code to scan, without refunded and cancelled ones. */
  numberOfBarcodes: number;
  shouldShowOrderForm: boolean;
  localizedAddressDisplay: string | null;
  /** Decimal texts. */
  latitude: string | null;
  longitude: string | null;
  digitalContentUrl: string | null;
  hasDigitalContent: boolean | null;
  summary: string;
  /** This and the policy are null only where the platform has lost sight of the event. */
  musicProperties: ClientMusicProperties | null;
  refundPolicy: ClientRefundPolicy | null;
}

export interface ClientMusicProperties {
  ageRestriction: string | null;
  presentedBy: string | null;
  doorTime: string | null;
  resourceUri: string | null;
}

export interface ClientRefundPolicy {
  refundPolicyDescription: string | null;
  /** A count of days as text. */
  validityDays: string | null;
  refundMethods: string[];
  isAttendeeAutomatedRefundAllowed: boolean;
  refundPolicy: string | null;
  defaultRefundRetentionPolicyStrategy: string | null;
  isRefundRequestAllowed: boolean;
  creditExpirationPeriod: string | null;
  refundRetentionPolicy: string | null;
}

export interface ClientAttendee {
  id: string;
  orderId: string;
  eventId: string;
  ticketClassId: string;
  ticketClassName: string;
  profile: ClientProfile;
  barcodes: ClientBarcode[] | null;
  cancelled?: boolean;
  refunded?: boolean;
  status: string;
  checkedIn?: boolean;
  created: string;
  changed: string;
  quantity: number;
  costs: ClientCosts;
  deliveryMethod?: string;
  affiliate?: string | null;
  answers: ClientAnswer[];
  guestlistId?: string | null;
  assignedUnit: ClientAssignedUnit | null;
  variantId?: string | null;
  invitedBy?: string | null;
}

export interface ClientProfile {
  name?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  cellPhone?: string;
  addresses?: Record<string, unknown>;
}

export interface ClientBarcode {
  barcode?: string;
  status?: string;
  qrCodeUrl?: string;
  isPrinted?: boolean;
  checkinType?: number;
  created?: string;
  changed?: string;
}

export interface ClientAnswer {
  questionId: string;
  type: string;
  question: string;
  answer?: string;
}

/** A seat. */
export interface ClientAssignedUnit {
  description?: string;
  pairs?: [string, string][];
  unitId?: string;
  titles?: string[];
  labels?: string[];
}

export interface ClientRefundRequest {
  id: string;
  status?: string;
  fromName?: string;
  message?: string;
  reason?: string;
  lastMessage?: string | null;
  lastReason?: string | null;
  /** How many tickets have been dealt with, and when the last of them was. */
  processed: number;
  processedDate: string;
}

export interface ClientCosts {
  tax: ClientCost;
  paymentFee: ClientCost;
  gross: ClientCost;
  quorviaFee: ClientCost;
  basePrice: ClientCost;
}

export interface ClientCost {
  majorValue: string;
  /** In the currency's smallest unit; 0 means free. Missing where it could not be read. */
  value?: number;
  currency: string;
  display: string;
}

export const EventStatus = {
  COMPLETED: 'completed',
  LIVE: 'live',
  STARTED: 'started',
  ENDED: 'ended',
} as const;
