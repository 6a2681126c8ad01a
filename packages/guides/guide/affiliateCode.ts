/** Credits the guides with the orders that follow their links to events and to the checkout. */
export const JUBREL_AFF_CODE = 'verodizadiva';
