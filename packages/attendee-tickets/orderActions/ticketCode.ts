import type { ClientAttendee } from '../data/orders/ClientOrder';

/** What is scanned at the door. Some tickets have none. */
export const ticketCode = ({ barcodes }: ClientAttendee): string | undefined => barcodes?.[0]?.barcode;
