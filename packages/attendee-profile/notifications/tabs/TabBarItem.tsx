/*
 * Draws one tab as a link button above a two-pixel line. It holds no state: the parent decides
 * which tab is shown, and that choice sets the selected state, the text colour and the line.
 */
import { useT } from 'attendee-common';
import { Box, Button, ButtonText } from 'pellucine';
import { ACCENT } from './accent';
import { NotificationBadge } from './NotificationBadge';

interface Props {
  title: string;
  isShown: boolean;
  /**
   * Drives both the badge and the spoken hint, so the two cannot disagree.
   */
  showBadge: boolean;
  onPress: () => void;
}

export function TabBarItem({ title, isShown, showBadge, onPress }: Props) {
  const t = useT();
  return (
    <Box flex={1}>
      <Button
        variant="link"
        borderRadius={0}
        accessibilityRole="tab"
        accessibilityState={{ selected: isShown }}
        accessibilityHint={showBadge ? t('There are new notifications') : undefined}
        onPress={onPress}
      >
        <Box px="$2.5">
          <ButtonText color={isShown ? '$lightActionBase' : '$lightTertiary'}>{title}</ButtonText>
          {showBadge && <NotificationBadge />}
        </Box>
      </Button>
      <Box h={2} opacity={isShown ? 1 : 0.5} bg={isShown ? ACCENT : 'grey'} />
    </Box>
  );
}
