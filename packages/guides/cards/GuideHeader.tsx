/*
 * Shows a new-events signal on a card whose guide had events added less than a week ago. Otherwise
 * the band stays in place but empty: the card spreads its header and title apart, and without a
 * first child the title would move to the top.
 */
import { readDate } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { GuideStatusSignal } from '../data/model/constants';
import type { DisplayGuide } from '../data/model/Guide';
import { fontSize } from '../styles/typography';
import { UrgencySignal } from '../urgencySignal/UrgencySignal';
import type { CardTestIds } from './GuideCarouselTestIds';

interface Props {
  guide: DisplayGuide;
  width: number;
  testIds: CardTestIds;
}

/** The top of a card. The bar of the immersive view has the same name. */
export function GuideHeader({ guide, width, testIds }: Props) {
  return (
    <View style={styles.band}>
      {hasNewEvents(guide) && (
        <UrgencySignal
          status={GuideStatusSignal.NEW_EVENTS}
          fontSize={Math.min(0.46 * width, fontSize.xs)}
          testID={testIds.UrgencySignal}
        />
      )}
    </View>
  );
}

const WEEK = 7 * 24 * 60 * 60 * 1000;

function hasNewEvents({ eventsLastAddedAt }: DisplayGuide) {
  const addedAt = readDate(eventsLastAddedAt);
  // A guide without a readable date gets no signal. An age of exactly seven days is already too
  // old, while a date ahead of the phone's clock gives a negative age and counts as new.
  return addedAt !== undefined && Date.now() - addedAt.getTime() < WEEK;
}

const styles = StyleSheet.create({ band: { flexDirection: 'row' } });
