export const withoutAbsent = <Fields extends object>(record: Fields) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<Fields>;
