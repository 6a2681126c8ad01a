/** "date" moves a ticket to another event of the organizer, "ticket" to another ticket type of the same event. */
export type ChangeProcess = 'date' | 'ticket';

export const isADateChange = (process: ChangeProcess) => process === 'date';
