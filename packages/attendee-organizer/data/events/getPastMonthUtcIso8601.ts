/** Not built yet. */
export const getPastMonthUtcIso8601 = () => '';
