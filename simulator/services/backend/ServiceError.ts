/** An answer with an error status. */
export class ServiceError extends Error {
  constructor(
    readonly status: number,
    description = `The service answered ${status}`,
  ) {
    super(description);
    this.name = 'ServiceError';
  }
}

/** Answers 404 if there is no value. */
export function found<Value>(value: Value | undefined): Value {
  if (value === undefined) throw new ServiceError(404, 'Not found');
  return value;
}

/** A native module can reject only with a code, a message and `userInfo`. */
export function rejectNatively(error: Error): never {
  const code = error instanceof ServiceError ? String(error.status) : 'EUNSPECIFIED';
  throw Object.assign(new Error(error.message), { code, userInfo: null });
}

/** The platform also answers errors as ordinary records. */
export const refusal = (description: string, statusCode = 400) => ({
  status_code: statusCode,
  error: 'ERROR',
  error_description: description,
});
