/*
 * Sends all three levels to the same shared log, tagged 'Guides'; a coloured mark tells warnings
 * and errors apart.
 */
import { Logger, logLine } from 'attendee-common';

export const GuidesLogger = {
  log: (...values: unknown[]) => write(values),
  warn: (...values: unknown[]) => write(['🟡', ...values]),
  error: (...values: unknown[]) => write(['🔴', ...values]),
};

const write = (values: unknown[]) => Logger.log(logLine('Guides', values));
