/** For how long a tap can still be the second one of a double tap. */
export const DOUBLE_TAP_MS = 400;
