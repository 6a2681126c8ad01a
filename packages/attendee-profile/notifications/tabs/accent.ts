/**
 * Colours the line under the tab that is shown.
 */
export const ACCENT = '#F05537';
