import { USER_CURRENT_LOCALE } from '../dates/deviceValues';

interface MoneyStyle {
  locale?: string;
  /** Writes a whole amount without decimals: "$25", but "$19.99". */
  short?: boolean;
}

/** An amount in the currency's minor unit, such as cents, as a text: 1999 in "USD" is "$19.99". */
export const formatMoney = (minorUnits: number, currency: string, style?: MoneyStyle): string =>
  formatMajorUnits(toMajorUnits(minorUnits, currency), currency, style);

/** For services that send amounts in the major unit: 19.99 in "USD" is "$19.99". */
export function formatMajorUnits(
  amount: number,
  currency: string,
  { locale = USER_CURRENT_LOCALE, short = false }: MoneyStyle = {},
): string {
  const digits = short && Number.isInteger(amount) ? 0 : fractionDigits(currency);
  try {
    return new Intl.NumberFormat(locale, {
      style: 'currency',
      currency,
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
    }).format(amount);
  } catch {
    // Not a currency code at all; the amount is still worth showing.
    return `${amount.toFixed(digits)} ${currency}`.trim();
  }
}

const toMajorUnits = (minorUnits: number, currency: string): number =>
  minorUnits / 10 ** fractionDigits(currency);

/** How many decimals the currency has. The phone's engine rounds for display, but does not tell. */
function fractionDigits(currency: string): number {
  if (WITHOUT_DECIMALS.has(currency)) return 0;
  return WITH_THREE_DECIMALS.has(currency) ? 3 : 2;
}

const WITHOUT_DECIMALS = new Set(
  'BIF CLP DJF GNF ISK JPY KMF KRW PYG RWF UGX UYI VND VUV XAF XOF XPF'.split(' '),
);
const WITH_THREE_DECIMALS = new Set('BHD IQD JOD KWD LYD OMR TND'.split(' '));
