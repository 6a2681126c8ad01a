/** Analytics knows these widgets under the screen that had them first, wherever they stand. */
export const SURFACE = { surface: 'SavedEvents' };
