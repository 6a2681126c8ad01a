/**
 * Computes ticket costs and writes them out as money. Amounts stay whole numbers of the smallest
 * unit throughout, and cost derives the decimal text and the display text from them. Both texts
 * take their number of decimals from the currency's format.
 */
interface CostRecord {
  major_value: string;
  /** In the currency's smallest unit. */
  value: number;
  currency: string;
  display: string;
}

export interface CostsRecord {
  tax: CostRecord;
  payment_fee: CostRecord;
  gross: CostRecord;
  quorvia_fee: CostRecord;
  base_price: CostRecord;
}

/** What one ticket costs its buyer; a free ticket bears no fee. */
export function buildCosts(price: number, currency = 'USD'): CostsRecord {
  // Rounded to a whole unit before it is added: a price of 2599 bears a fee of 208 and a gross of
  // 2807.
  const fee = Math.round(price * 0.08);
  return {
    tax: cost(0, currency),
    payment_fee: cost(0, currency),
    gross: cost(price + fee, currency),
    quorvia_fee: cost(fee, currency),
    base_price: cost(price, currency),
  };
}

export function sumCosts(costs: CostsRecord[], currency: string): CostsRecord {
  // Adds up fees that are already rounded. Three tickets at 1005 bear 80 each, 240 together, where
  // 8% of the total would round to 241. Nothing is converted, so all costs must be in the given
  // currency.
  const sum = (part: keyof CostsRecord) =>
    cost(
      costs.reduce((total, each) => total + each[part].value, 0),
      currency,
    );
  return {
    tax: sum('tax'),
    payment_fee: sum('payment_fee'),
    gross: sum('gross'),
    quorvia_fee: sum('quorvia_fee'),
    base_price: sum('base_price'),
  };
}

export function moneyText(value: number, currency: string) {
  const { format, decimals } = formOf(currency);
  return format.format(value / 10 ** decimals);
}

function cost(value: number, currency: string): CostRecord {
  // 1500 becomes "15.00" in USD, but "1500" in JPY, which has no decimals.
  const { decimals } = formOf(currency);
  return {
    major_value: (value / 10 ** decimals).toFixed(decimals),
    value,
    currency,
    display: moneyText(value, currency),
  };
}

const forms = new Map<string, { format: Intl.NumberFormat; decimals: number }>();

/** Kept, because thousands of orders ask for it. */
function formOf(currency: string) {
  const kept = forms.get(currency);
  if (kept) return kept;
  const format = new Intl.NumberFormat('en-US', { style: 'currency', currency });
  const form = { format, decimals: format.resolvedOptions().maximumFractionDigits ?? 2 };
  forms.set(currency, form);
  return form;
}
