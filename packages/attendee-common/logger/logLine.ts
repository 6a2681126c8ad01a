/** A feature's entry for `Logger` as one text: "[Guides] [5/3/2024 7:00:00 PM] Loading 3 guides". */
export function logLine(feature: string, values: readonly unknown[]): string {
  const now = new Date();
  const time = `[${now.toLocaleDateString()} ${now.toLocaleTimeString()}]`;
  return [`[${feature}]`, time, ...values.map(textOf)].join(' ');
}

export function textOf(value: unknown): string {
  if (value === undefined) return '';
  // An error's JSON would be "{}".
  if (typeof value !== 'object' || value instanceof Error) return String(value);
  try {
    return JSON.stringify(value, withErrorMessage);
  } catch {
    return '[unserializable]';
  }
}

/** An error within a record would be "{}" too. */
const withErrorMessage = (_key: string, value: unknown) =>
  value instanceof Error ? { ...value, message: value.message } : value;
