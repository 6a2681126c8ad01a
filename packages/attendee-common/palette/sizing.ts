/**
 * Holds the small corner radius as a read-only constant.
 */
export const sizing = { radius: { sm: 4 } } as const;
