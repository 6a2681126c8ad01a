/** The message of a caught value, for the attributes of a log action. */
export function getErrorMessage(error: unknown): unknown {
  return typeof error === 'object' && error !== null && 'message' in error ? error.message : 'Unknown error';
}
