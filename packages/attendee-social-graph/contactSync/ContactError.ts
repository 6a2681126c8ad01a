/** Its message is written for the user. */
export class ContactError extends Error {
  constructor(
    message: string,
    readonly cause?: unknown,
  ) {
    super(message);
    this.name = 'ContactError';
  }
}
