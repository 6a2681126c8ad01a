import { formatMoney } from 'attendee-common';

/** An amount in minor units as text, in the device's locale and with the currency's own number of decimals. */
export const formatCurrency = (amount: number, currency: string): string => formatMoney(amount, currency);
