import { Logger } from '../logger/Logger';
import { asList, asRecord, required } from './readers';

/**
 * Reads a list of records. One that can't be read is left out and logged by its id. Throws if there is no list, or if
 * none of its records can be read: an empty result would tell the user that there is nothing.
 */
export function readEach<Item>(list: unknown, name: string, read: (record: unknown) => Item): Item[] {
  const items = readFurther(list, name, read);
  if (items.length === 0 && Array.isArray(list) && list.length > 0)
    throw new Error(`None of the ${name} can be read`);
  return items;
}

/** The same for a later page, whose records may all be left out: the pages after it must stay within reach. */
export function readFurther<Item>(list: unknown, name: string, read: (record: unknown) => Item): Item[] {
  const records = required(Array.isArray(list) ? list : undefined, name);
  return asList(records, record => readOrLog(record, name, read)) ?? [];
}

function readOrLog<Item>(record: unknown, name: string, read: (record: unknown) => Item) {
  try {
    return read(record);
  } catch (error) {
    const fields = asRecord(record);
    Logger.log('Logger', `Left out of ${name}`, fields?.id ?? fields?.event_id, error);
    return undefined;
  }
}
