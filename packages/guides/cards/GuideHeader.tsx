import { readDate, useT } from 'attendee-common';
import { Icon, icons } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import { GuideStatusSignal } from '../data/model/constants';
import type { DisplayGuide } from '../data/model/Guide';
import { guideLabels } from '../guide/guideLabels';
import { Colors } from '../styles/Colors';
import { Spacing } from '../styles/Spacing';
import { fontSize } from '../styles/typography';
import { UrgencySignal } from '../urgencySignal/UrgencySignal';
import type { CardActions } from './GuideCardsProps';
import type { CardTestIds } from './GuideCarouselTestIds';

interface Props extends Omit<CardActions, 'onSelectGuide'> {
  guide: DisplayGuide;
  width: number;
  testIds: CardTestIds;
}

export function GuideHeader({ guide, width, testIds, onToggleFollow, showFollowStatus }: Props) {
  const t = useT();
  return (
    <View style={styles.band}>
      {hasNewEvents(guide) && (
        <UrgencySignal
          status={GuideStatusSignal.NEW_EVENTS}
          fontSize={Math.min(0.46 * width, fontSize.xs)}
          testID={testIds.UrgencySignal}
        />
      )}
      {showFollowStatus && (
        <Pressable
          testID={testIds.Save}
          accessibilityRole="button"
          accessibilityLabel={guideLabels.saveGuide(t)}
          aria-selected={guide.userIsFollowing}
          hitSlop={Spacing.md}
          style={styles.heart}
          onPress={() => onToggleFollow?.(guide)}
        >
          <Icon
            as={icons.Heart}
            size={12}
            color={Colors.Text.White}
            fill={guide.userIsFollowing ? Colors.Text.Black : 'none'}
          />
        </Pressable>
      )}
    </View>
  );
}

const WEEK = 7 * 24 * 60 * 60 * 1000;

function hasNewEvents({ eventsLastAddedAt }: DisplayGuide) {
  const addedAt = readDate(eventsLastAddedAt);
  return addedAt !== undefined && Date.now() - addedAt.getTime() < WEEK;
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', zIndex: 1 },
  heart: { position: 'absolute', top: 0, right: 0, padding: Spacing.xs },
});
