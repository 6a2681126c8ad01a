import { asList, asRecord } from './readers';

/** Returns the value if it can be used, and `undefined` otherwise. */
type Reader<Value> = (value: unknown) => Value | undefined;

/** Reads a record field by field. Absent and mistyped fields are left out, so a result can be merged by spreading. */
export function recordOf<Shape>(
  readers: { [Field in keyof Shape]-?: Reader<Shape[Field]> },
): Reader<Partial<Shape>> {
  const fields = Object.keys(readers) as (keyof Shape)[];
  return value => {
    const record = asRecord<Shape>(value);
    if (!record) return undefined;
    const result: Partial<Shape> = {};
    // A feed has thousands of fields, and the phone runs a plain loop fastest.
    for (let i = 0; i < fields.length; i++) {
      const field = fields[i] as keyof Shape;
      const checked = readers[field](record[field]);
      if (checked !== undefined) result[field] = checked;
    }
    return result;
  };
}

export const listOf =
  <Item>(readItem: Reader<Item>): Reader<Item[]> =>
  value =>
    asList(value, readItem);
