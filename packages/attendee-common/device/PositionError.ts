export class PositionError extends Error {
  override name = 'PositionError';

  constructor(
    /** 1: not permitted, 2: not available, 3: timed out. */
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}
