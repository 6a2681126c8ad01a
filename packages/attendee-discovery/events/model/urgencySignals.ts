/** Strongest first. */
export const UrgencyMessageSignal = {
  GoingFast: 'goingFast',
  FewTickets: 'fewTickets',
  SalesEndSoon: 'salesEndSoon',
} as const;

/** Strongest first. */
export const UrgencyCategorySignal = {
  EarlyBird: 'earlyBird',
  Popular: 'popular',
  New: 'new',
} as const;

/**
 * The order comes from the table, as `Object.values` follows the order of declaration. Moving an
 * entry there changes which signal comes first.
 */
export const sortUrgencyMessageSignals = (signals: readonly string[]) =>
  sortKnown(signals, Object.values(UrgencyMessageSignal));

export const sortUrgencyCategorySignals = (signals: readonly string[]) =>
  sortKnown(signals, Object.values(UrgencyCategorySignal));

/** Values outside the table stay where the server put them. */
function sortKnown(signals: readonly string[], order: readonly string[]): string[] {
  // Repeated signals are kept, so there is exactly one sorted entry for each known position.
  const sorted = order.flatMap(known => signals.filter(signal => signal === known));
  // Known positions are refilled in turn: `salesEndSoon, odd, goingFast` becomes `goingFast, odd,
  // salesEndSoon`. The check for a known signal comes before `shift`, so an unknown one doesn't
  // use up an entry.
  return signals.map(signal => (order.includes(signal) && sorted.shift()) || signal);
}
