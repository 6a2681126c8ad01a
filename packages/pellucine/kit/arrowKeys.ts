/** Phones have no keys to walk through a group of radio buttons with. */
export const arrowKeys = {};
