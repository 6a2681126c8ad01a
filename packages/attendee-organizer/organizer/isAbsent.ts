/** The host may write null for what it doesn't know. An empty text, false and 0 are values. */
export const isAbsent = (value: unknown): value is undefined | null => value === undefined || value === null;
