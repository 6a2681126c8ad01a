/**
 * Background colors as literal types, read-only to the type checker.
 */
export const Colors = { Background: { Primary: '#F5F5F0', Skeleton: '#ECEAE3' } } as const;
