export const fontSize = { xxs: 10, xs: 11, sm: 13.5, md: 15, lg: 18, xl: 21, xxl: 54 } as const;

export const lineHeight = {
  xxs: 11,
  xs: 12.1,
  sm: 17.995,
  sm2: 14.85,
  head_md: 18.75,
  md: 19.995,
  lg: 22.5,
  xl: 23.1,
} as const;

export const FontWeights = { SemiBold: '500', Bold: '700' } as const;

/** Titles stand on pictures of a fixed size. Larger ones would break inside their words. */
export const MAX_TITLE_SCALE = 1.2;

/** An event fills a page of the immersive view, which doesn't scroll. Larger texts would reach under its header. */
export const MAX_PAGE_TEXT_SCALE = 1.5;
