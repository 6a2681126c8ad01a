import { Text, VStack } from 'pellucine';
import type { NotificationUiModel } from '../../data/notifications/toShownNotifications';

export function NotificationInfo({
  title,
  body,
  date,
}: Pick<NotificationUiModel, 'title' | 'body' | 'date'>) {
  return (
    <VStack flex={1}>
      <Text numberOfLines={1} fontSize={15} color="$black">
        {title}
      </Text>
      <Text numberOfLines={1} fontSize={11}>
        {body}
      </Text>
      <Text numberOfLines={1} fontSize={11} color="grey">
        {date}
      </Text>
    </VStack>
  );
}
