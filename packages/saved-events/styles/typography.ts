/**
 * Font sizes and line heights share their keys: `md` pairs 15 with 20.
 */
export const fontSize = { sm: 13.5, md: 15, lg: 18, title_sm: 24 } as const;
export const lineHeight = { sm: 18, md: 20, lg: 22.5, title_sm: 30 } as const;
