/*
 * Renders the two pill buttons at the bottom of an event page, one for more details and one for
 * tickets. A press first reports the click to analytics and then calls the parent's handler; both
 * clicks carry the same parameters and differ in their action.
 */
import { useT } from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { StyleSheet } from 'react-native';
import type { ImmersiveEvent } from '../../../eventTexts/ImmersiveEventAdapter';
import { Colors } from '../../../styles/Colors';
import { Spacing } from '../../../styles/Spacing';
import { fonts } from '../../../styles/themeTokens';
import { fontSize, lineHeight, MAX_PAGE_TEXT_SCALE } from '../../../styles/typography';
import { trackEvent } from '../../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../../telemetry/heapEvents';
import type { EventPageTestIds } from '../GuideImmersiveViewTestId';

interface Props {
  testIds: EventPageTestIds;
  /**
   * Read only for the analytics parameters. The handlers take no argument, so the parent has to
   * bind the event id itself.
   */
  event: ImmersiveEvent;
  onReserve: () => void;
  onLearnMore: () => void;
}

export function Footer({ testIds, event, onReserve, onLearnMore }: Props) {
  const t = useT();
  const label = {
    fontFamily: fonts.medium,
    fontSize: fontSize.md,
    lineHeight: lineHeight.md,
    maxFontSizeMultiplier: MAX_PAGE_TEXT_SCALE,
  };
  // Rebuilt on each render, so a click reports the event that the page shows at that time.
  const params = {
    eventId: event.eventId,
    eventName: event.name,
    eventLocation: event.location,
    pageArea: HEAP_SCREENS.IMMERSIVE_VIEW,
  };

  // The click is reported before the handler runs, so that it counts even if the handler throws or
  // leaves the page. Reserve keeps the same order.
  function learnMore() {
    trackEvent({ action: HEAP_EVENTS.GET_INFO_CLICK, params });
    onLearnMore();
  }

  function reserve() {
    trackEvent({ action: HEAP_EVENTS.GET_TICKETS_CLICK, params });
    onReserve();
  }

  return (
    <HStack space="lg">
      <Pressable
        testID={testIds.SeeMoreInfo}
        accessibilityRole="button"
        accessibilityLabel={t('More details button', {
          _comment: 'For accessibility purposes: the label of the button that leads to more details',
        })}
        style={styles.pill}
        onPress={learnMore}
      >
        <Text {...label} textAlign="center" color={Colors.Button.PrimaryLight}>
          {t('More details', { _context: 'Takes the user to more details of the event' })}
        </Text>
      </Pressable>
      <Pressable
        testID={testIds.GetTickets}
        accessibilityRole="button"
        accessibilityLabel={t('Get tickets button', {
          _comment: 'For accessibility purposes: the label of the button that leads to tickets',
        })}
        style={[styles.pill, styles.filled]}
        onPress={reserve}
      >
        <Text {...label} textAlign="center">
          {t('Get tickets', { _comment: 'Takes the user to buying tickets for the event' })}
        </Text>
      </Pressable>
    </HStack>
  );
}

/**
 * With flex 1 both pills get an equal share of the row. Both have the border, and the filled one
 * only adds a background in the same color, so their sizes match.
 */
const styles = StyleSheet.create({
  pill: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: Spacing.md,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: Colors.Button.PrimaryLight,
  },
  filled: { backgroundColor: Colors.Button.PrimaryLight },
});
