import { Box } from 'pellucine';

interface Props {
  left?: boolean;
  color?: string;
}

/** A dot over an upper corner of its container. */
export function NotificationBadge({ left = false, color = '$blue400' }: Props) {
  return (
    <Box
      testID="notification-badge"
      position="absolute"
      top={-2}
      {...(left ? { left: -10 } : { right: -10 })}
      w={8}
      h={8}
      borderRadius="$full"
      bg={color}
    />
  );
}
