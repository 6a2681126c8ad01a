/** Also the colour of the cards' notches, which therefore look cut out. */
export const TICKETS_BACKGROUND = '#F4F5F0';
