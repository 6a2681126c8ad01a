/** The state of one load. */
export const Status = { Initial: 'Initial', Loading: 'Loading', Error: 'Error', Ready: 'Ready' } as const;

export type Status = (typeof Status)[keyof typeof Status];

/**
 * Of a record only the values count, so loads can be named freely.
 */
type Statuses = readonly Status[] | Readonly<Record<string, Status>>;

/**
 * True without any status, because `every` holds for an empty list.
 */
export const isFinalStatus = (...statuses: Status[]) => all([Status.Ready, Status.Error], statuses);

/**
 * One unfinished load is enough: Ready with Loading is pending. Without any status it is false.
 */
export const isPendingStatus = (...statuses: Status[]) => some([Status.Initial, Status.Loading], statuses);

export const all = (values: readonly Status[], statuses: Statuses) =>
  Object.values(statuses).every(status => values.includes(status));

export const some = (values: readonly Status[], statuses: Statuses) =>
  Object.values(statuses).some(status => values.includes(status));
