/** The height of a Medium card. */
export const GUIDES_CAROUSEL_ROW_HEIGHT = 349;
