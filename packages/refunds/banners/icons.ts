/*
 * Takes the banners' icons from the design library's custom set.
 */
import { icons } from 'pellucine';

export const { EventActionRefund, SignalCalendar, SignalCancel, SymbolAlertCircle, SymbolCheckmarkCircle } =
  icons.custom;
