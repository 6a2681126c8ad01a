/**
 * Spacing steps from 2 to 48, read-only to the type checker.
 */
export const Spacing = { xxs: 2, xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 36, xxxl: 48 } as const;
