/*
 * Describes orders and their parts as types alone, shared by the code that builds, stores and
 * trims them. An order holds its attendees and refund requests, and each attendee has barcodes,
 * costs and answers of its own. Times are texts; the order list parses them when it filters and
 * sorts.
 */
import type { EventRecord } from '../events/eventRecord';
import type { CostsRecord } from '../money/buildCosts';

/** An order as the platform API gives it. */
export interface OrderRecord {
  id: string;
  created: string;
  changed: string;
  status: string;
  name: string;
  first_name: string;
  last_name: string;
  email: string;
  /**
   * The sum over the attendees' costs, unless buildOrder is given another.
   */
  costs: CostsRecord;
  /**
   * True until the questions are answered; answerQuestions sets it to false.
   */
  is_pending_order_form: boolean;
  time_remaining: number | null;
  /** Missing while the platform has lost sight of the event. */
  event?: EventRecord;
  /** Missing for gifted tickets. */
  attendees?: AttendeeRecord[];
  /**
   * One entry is enough for the service to refuse a further request.
   */
  refund_requests?: RefundRequestRecord[];
}

export interface AttendeeRecord {
  id: string;
  order_id: string;
  event_id: string;
  ticket_class_id: string;
  ticket_class_name: string;
  profile: {
    name: string;
    first_name: string;
    last_name: string;
    email: string;
    cell_phone?: string;
    addresses?: Record<string, unknown>;
  };
  /**
   * May be empty, for a ticket that has no barcode.
   */
  barcodes: BarcodeRecord[];
  costs: CostsRecord;
  answers: AnswerRecord[];
  /**
   * Goes together with the status "Not Attending" when an order is cancelled.
   */
  cancelled: boolean;
  refunded: boolean;
  checked_in: boolean;
  status: string;
  created: string;
  changed: string;
  quantity: number;
  delivery_method: string;
  assigned_unit?: AssignedUnitRecord;
  affiliate: string | null;
  guestlist_id: string | null;
  variant_id: string | null;
  invited_by: string | null;
}

export interface BarcodeRecord {
  barcode: string;
  status: string;
  qr_code_url: string;
  is_printed: boolean;
  checkin_type: number;
  created: string;
  changed: string;
}

export interface AnswerRecord {
  question_id: string;
  type: string;
  question: string;
  answer: string;
}

interface AssignedUnitRecord {
  unit_id: string;
  description: string;
  titles: string[];
  labels: string[];
  pairs: [string, string][];
}

export interface RefundRequestRecord {
  id: string;
  status: string;
  from_name: string;
  message: string;
  reason: string;
  last_message: string | null;
  last_reason: string | null;
  /**
   * Until something is processed the quantity is 0 and the date null.
   */
  items: { order_id: string; quantity_processed: number; processed_date: string | null }[];
}
