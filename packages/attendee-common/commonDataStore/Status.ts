/** How far something that has to be read first has come. */
export const Status = { Initial: 'Initial', Ready: 'Ready' } as const;

export type Status = (typeof Status)[keyof typeof Status];
