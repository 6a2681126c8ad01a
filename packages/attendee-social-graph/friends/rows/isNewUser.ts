/**
 * Compares createdAt, in epoch milliseconds, with this moment 14 calendar days ago.
 */
const NEW_FOR_DAYS = 14;

export function isNewUser(createdAt: number): boolean {
  const limit = new Date();
  limit.setDate(limit.getDate() - NEW_FOR_DAYS);
  return createdAt > limit.getTime();
}
