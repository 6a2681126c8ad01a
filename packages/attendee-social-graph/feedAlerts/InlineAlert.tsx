/*
 * Renders a card with a title, a description, an optional underlined link and an optional close
 * button. The texts and the link share a wrapping row, so the link can drop below the texts, while
 * the close button stays outside that row. With `fullyTappable`, the same card is wrapped in a
 * pressable that runs the action too. The component holds no state: whether the alert is on the
 * screen is up to its parent.
 */
import { useContentMoved, useT, useWrappingTexts } from 'attendee-common';
import { Card, HStack, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type InlineAlertVariant = 'default' | 'opportunity';

interface InlineAlertProps {
  title: string;
  description: string;
  actionHandler?: () => void;
  /**
   * The link needs both this and `actionHandler`; with either missing, only the texts are shown.
   */
  actionText?: string;
  variant?: InlineAlertVariant;
  /**
   * Without it there is neither a close button nor a close action for screen readers.
   */
  onCloseHandler?: () => void | Promise<void>;
  /** A press anywhere on the card runs the action. */
  fullyTappable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** At the default text size. Where the action leaves less, it moves below the texts. */
const MIN_TEXT_WIDTH = 120;

export function InlineAlert({
  title,
  description,
  actionHandler,
  actionText,
  variant = 'default',
  onCloseHandler,
  fullyTappable = false,
  style,
}: InlineAlertProps) {
  const t = useT();
  const contentMoved = useContentMoved();
  const colors = variant === 'opportunity' ? OPPORTUNITY_COLORS : DEFAULT_COLORS;

  // Built ahead of the early return because `useWrappingTexts` is a hook and must run in every
  // render, whichever branch is taken.
  const card = (
    <Card bg={colors.card} p="$4" style={style}>
      <HStack alignItems="center" gap="$4">
        <HStack alignItems="center" style={styles.wrapping}>
          <VStack style={useWrappingTexts(MIN_TEXT_WIDTH)}>
            <Text size="sm" color={colors.title} fontFamily={Platform.OS === 'android' ? '$bold' : '$medium'}>
              {title}
            </Text>
            <Text size="sm" color={colors.content}>
              {description}
            </Text>
          </VStack>
          {actionHandler && actionText ? (
            <Pressable
              accessibilityRole="link"
              hitSlop={LINK_HIT_SLOP}
              maxWidth="$full"
              onPress={actionHandler}
            >
              <Text size="sm" color={colors.content} textDecorationLine="underline">
                {actionText}
              </Text>
            </Pressable>
          ) : null}
        </HStack>
        {onCloseHandler && (
          <Pressable
            testID="close-button"
            accessibilityRole="button"
            accessibilityLabel={t('Close')}
            hitSlop={10}
            onPress={async () => {
              // The handler may be asynchronous, for example to store that the alert was closed.
              // `contentMoved` waits for it, and isn't called if it rejects.
              await onCloseHandler();
              contentMoved();
            }}
          >
            <Icon as={icons.X} size="lg" color={colors.content} />
          </Pressable>
        )}
      </HStack>
    </Card>
  );

  // Without a handler a pressable card would have nothing to run, so `fullyTappable` alone has no
  // effect.
  if (!fullyTappable || !actionHandler) return card;
  return (
    // On iOS, a screen reader takes the card as one element and can't reach the close button in it.
    <Pressable
      testID="alert-pressable"
      accessibilityRole="alert"
      accessibilityActions={onCloseHandler && [{ name: CLOSE, label: t('Close') }]}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === CLOSE && onCloseHandler?.()}
      onPress={actionHandler}
    >
      {card}
    </Pressable>
  );
}

/**
 * Shared by the offered accessibility action and the check in its handler; the two must match or
 * the action does nothing.
 */
const CLOSE = 'close';

/** Up to the close button's touch area, and 44 points high with the text. */
const LINK_HIT_SLOP = { top: 12, bottom: 12, left: 8, right: 6 };

/**
 * `flex: 1` leaves the close button its own width, and the gap counts only while link and texts
 * share a line.
 */
const styles = StyleSheet.create({
  wrapping: { flex: 1, flexWrap: 'wrap', columnGap: 16 },
});

const OPPORTUNITY_COLORS = { card: '#324efc', title: '#ffffff', content: '#ffffff' };
const DEFAULT_COLORS = { card: '#ffffff', title: '#324efc', content: '#161719' };
