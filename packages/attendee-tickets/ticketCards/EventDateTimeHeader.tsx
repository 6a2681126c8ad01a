/*
 * Shows a formatted date and time with room for an icon at the right. A date that can't be read
 * yields nothing, not even the icon, and is reported to the diagnostics instead.
 */
import { readDate } from 'attendee-common';
import { HStack, Text, VStack } from 'pellucine';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { DateRecord } from '../data/orders/OrderResponse';
import { getFormattedDate } from '../formatting/ticketDates';
import { logAction } from '../telemetry/devTracker';
import { LogActions } from '../telemetry/LogActions';

interface Props {
  date: DateRecord | undefined;
  isOnlineEvent: boolean;
  showTime: boolean;
  hideStartDate?: boolean;
  rightIcon?: ReactNode;
}

/** The day and, below it, the time of an event. */
export function EventDateTimeHeader({
  date,
  isOnlineEvent,
  showTime,
  hideStartDate = false,
  rightIcon,
}: Props) {
  const instant = readDate(date?.utc);
  // Must stand before the early return: hooks have to run on every render, and the report is
  // needed just when nothing is drawn.
  useUnreadableDateReport(date, instant !== undefined);
  if (!instant) return null;

  const formatted = getFormattedDate(date, isOnlineEvent);
  const time = formatted.day12FormatWithPeriod;
  const isThisYear = instant.getFullYear() === new Date().getFullYear();
  return (
    <HStack justifyContent="space-between" alignItems="flex-start">
      <VStack flexShrink={1}>
        {!hideStartDate && (
          <Text size="sm" fontFamily="$medium">
            {isThisYear ? formatted.dayMonth : formatted.dateTruncated}
          </Text>
        )}
        {showTime && time !== '' && <Text size="sm">{time}</Text>}
      </VStack>
      {rightIcon}
    </HStack>
  );
}

function useUnreadableDateReport(date: DateRecord | undefined, isReadable: boolean) {
  // An effect event reads the latest `date` without being a dependency, so a new but equal object
  // doesn't cause another report.
  const report = useEffectEvent(() => {
    if (date?.utc) {
      logAction(LogActions.InvalidDateFormat, { error: 'Invalid date format', dateValue: date.utc });
    } else {
      // An empty `utc` lands here too, and the whole record is logged with it.
      logAction(LogActions.MissingDate, { error: 'Invalid or missing date', dateValue: date });
    }
  });
  useEffect(() => {
    if (!isReadable) report();
  }, [isReadable]);
}
