/*
 * Stacks title, body and date in the space left between a row's pictures, all three under the same
 * line limit, which comes from a hook and not from a fixed number.
 */
import { useLineLimit } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import type { NotificationUiModel } from '../../data/notifications/toShownNotifications';

export function NotificationInfo({
  title,
  body,
  date,
}: Pick<NotificationUiModel, 'title' | 'body' | 'date'>) {
  const numberOfLines = useLineLimit(1);
  return (
    <VStack flex={1}>
      <Text numberOfLines={numberOfLines} fontSize={15} color="$black">
        {title}
      </Text>
      <Text numberOfLines={numberOfLines} fontSize={11}>
        {body}
      </Text>
      <Text numberOfLines={numberOfLines} fontSize={11} color="grey">
        {date}
      </Text>
    </VStack>
  );
}
