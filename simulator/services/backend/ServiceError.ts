/** An answer with an error status. Callers of the platform find the status where the host puts it. */
export class ServiceError extends Error {
  readonly response: { status: number };

  constructor(
    readonly status: number,
    description = `The service answered ${status}`,
  ) {
    super(description);
    this.name = 'ServiceError';
    this.response = { status };
  }
}

/** The platform also answers errors as ordinary records. */
export const refusal = (description: string, statusCode = 400) => ({
  status_code: statusCode,
  error: 'ERROR',
  error_description: description,
});
