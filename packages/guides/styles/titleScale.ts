/** Titles stand on pictures of a fixed size. Larger ones would break inside their words. */
export const MAX_TITLE_SCALE = 1.2;
