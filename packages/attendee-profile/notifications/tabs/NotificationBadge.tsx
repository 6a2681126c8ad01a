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
      top={-2}
      {...(left ? { left: -2 } : { right: -2 })}
      w="$1.5"
      h="$1.5"
      borderRadius="$full"
      bg={color}
    />
  );
}
