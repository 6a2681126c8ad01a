/*
 * Renders one tab of the bar as a button with an underline below it. Selection changes the colours
 * of both, and showBadge adds a dot at the title's left corner. The dot is purely visual, so the
 * same flag also sets an accessibility hint about waiting follow requests.
 */
import { useT } from 'attendee-common';
import { Box, Button, ButtonText } from 'pellucine';
import { NotificationBadge } from './NotificationBadge';

interface Props {
  tabKey: string;
  title: string;
  selected: boolean;
  showBadge: boolean;
  onPress: () => void;
}

/**
 * Shared by the dot and the selected tab's underline.
 */
const ACCENT = '#FF5E30';

export function TabBarItem({ tabKey, title, selected, showBadge, onPress }: Props) {
  const t = useT();
  return (
    <Box flex={1}>
      <Button
        testID={`tab-${tabKey}`}
        variant="link"
        flexGrow={1}
        borderRadius={0}
        accessibilityRole="tab"
        accessibilityState={{ selected }}
        accessibilityHint={showBadge ? t('Follow requests are waiting') : undefined}
        onPress={onPress}
      >
        <Box flexShrink={1}>
          {/* At a larger text size, the titles are broken within their words on a small phone. */}
          <ButtonText color={selected ? '$lightActionBase' : '$lightTertiary'} maxFontSizeMultiplier={1.5}>
            {title}
          </ButtonText>
          {showBadge && <NotificationBadge left color={ACCENT} />}
        </Box>
      </Button>
      <Box h={2} opacity={selected ? 1 : 0.5} bg={selected ? ACCENT : '$borderLight400'} />
    </Box>
  );
}
