/** The sign before a starting price. Every dollar or peso is a plain "$", and so is a price without a currency. */
export function currencySign(currency: string | null | undefined): string {
  const code = currency?.toUpperCase();
  if (!code || DOLLAR_SIGN_CURRENCIES.has(code)) return '$';
  const symbol = currencySymbol(code) ?? code;
  // Letters would run into the amount: "CHF 25", but "¥25".
  return /[A-Z]$/.test(symbol) ? `${symbol}\u00a0` : symbol;
}

const DOLLAR_SIGN_CURRENCIES = new Set(
  'USD CAD AUD NZD SGD HKD TWD MXN ARS CLP COP UYU BBD BMD BSD BZD FJD JMD KYD TTD XCD'.split(' '),
);

/** The currency's unambiguous symbol, such as "CA$", or undefined for a malformed code. */
export function currencySymbol(currency: string): string | undefined {
  if (!symbols.has(currency)) symbols.set(currency, lookUpSymbol(currency));
  return symbols.get(currency);
}

/** Creating a number format is slow on phones, and every card needs a symbol. */
const symbols = new Map<string, string | undefined>();

function lookUpSymbol(currency: string): string | undefined {
  try {
    return new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(0).replace(/[\d.,\s]/g, '');
  } catch {
    return undefined;
  }
}
