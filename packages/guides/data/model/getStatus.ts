/*
 * Ranks urgency signals by their place in a fixed list. getStatus sorts a copy, which leaves the
 * caller's array as it was, and gives undefined for an empty one. Of "popular" (rank 4) and
 * "going_fast" (rank 0) it returns "going_fast".
 */
import { UrgencyStatusSignal } from './constants';

/** The most urgent signal. */
export const getStatus = (signals: readonly UrgencyStatusSignal[]): UrgencyStatusSignal | undefined =>
  sortStatuses([...signals])[0];

/** Sorts in place, most urgent first and unknown signals last. */
export function sortStatuses(signals: UrgencyStatusSignal[]): UrgencyStatusSignal[] {
  return signals.sort((a, b) => rankOf(a) - rankOf(b));
}

const URGENCY_ORDER = [
  UrgencyStatusSignal.GOING_FAST,
  UrgencyStatusSignal.FEW_TICKETS,
  UrgencyStatusSignal.SALES_END_SOON,
  UrgencyStatusSignal.EARLY_BIRD,
  UrgencyStatusSignal.POPULAR,
  UrgencyStatusSignal.NEW,
];

/**
 * indexOf alone would give -1 for an unknown signal and sort it first; the list's length, 6, sorts
 * it last.
 */
const rankOf = (signal: UrgencyStatusSignal) =>
  URGENCY_ORDER.includes(signal) ? URGENCY_ORDER.indexOf(signal) : URGENCY_ORDER.length;
