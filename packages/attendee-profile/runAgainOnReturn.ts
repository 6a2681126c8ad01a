/**
 * The cleanup of a focus effect that has nothing to clean up. Without one, the effect would not run again after a visit
 * to another screen of the stack.
 */
export const runAgainOnReturn = () => {};
