import { addMonths } from 'date-fns/addMonths';
import type { UserNotification } from './UserNotification';

const MONTHS_SHOWN = 4;

/** Less than four calendar months old. Older notifications are neither listed nor counted. */
export const isRecentNotification = ({ created }: UserNotification, now: Date) =>
  addMonths(created, MONTHS_SHOWN) > now;
