/** How long a screen takes no presses where something has changed. Who knows the screen knows where to press next. */
export const KNOWN_SCREEN_PAUSE_MS = 400;
