/*
 * For mappers: a response or a stored entry can hold any type in any field. Each reader returns the value if it has
 * the expected type and `undefined` otherwise, so a default is one `??` away.
 */

export const asText = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

export const asNumber = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined;

export const asBoolean = (value: unknown): boolean | undefined =>
  typeof value === 'boolean' ? value : undefined;

/** For ids, coordinates and counts, which services send as text or as a number. */
export const asTextOrDigits = (value: unknown): string | undefined =>
  asText(value) ?? asNumber(value)?.toString();

/** The field names of `Shape`, each with a value that still has to be checked. */
export type Unchecked<Shape> = { readonly [Field in keyof NonNullable<Shape>]?: unknown };

/** Null and lists are not records. */
export const asRecord = <Shape = Record<string, unknown>>(value: unknown): Unchecked<Shape> | undefined =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined;

/** Leaves out the items for which `readItem` returns `undefined`. */
export const asList = <Item>(
  value: unknown,
  readItem: (item: unknown) => Item | undefined,
): Item[] | undefined =>
  Array.isArray(value) ? value.map(item => readItem(item)).filter(item => item !== undefined) : undefined;

/** For a field that the record is useless without. The error names the field, never its value. */
export function required<Value>(value: Value | undefined, field: string): Value {
  if (value === undefined) throw new TypeError(`The field "${field}" is missing or has the wrong type`);
  return value;
}
