import { Box } from 'pellucine';
import { ACCENT } from './accent';

interface Props {
  left?: boolean;
  color?: string;
}

/** A dot over an upper corner of its container. */
export function NotificationBadge({ left = false, color = ACCENT }: Props) {
  return (
    <Box
      testID="notification-badge"
      position="absolute"
      top={0}
      {...(left ? { left: 0 } : { right: 0 })}
      w="$1.5"
      h="$1.5"
      borderRadius="$full"
      bg={color}
    />
  );
}
