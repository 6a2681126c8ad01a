/*
 * Renders one guide card in two passes. In the first, a skeleton lays the title out invisibly and
 * reports its lines; storing them triggers the second, which draws the cover with header, avatar,
 * owner and title and gives the title those lines to start from. Pressing the card selects the
 * guide, and pressing the heart asks the parent to toggle following. The heart's look comes from
 * the guide itself, so it changes only when the parent passes an updated one.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Text } from 'pellucine';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarCollection } from '../avatars/AvatarCollection';
import type { DisplayGuide } from '../data/model/Guide';
import { guideLabels } from '../guide/guideLabels';
import { Colors } from '../styles/Colors';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { titleGradient } from '../styles/titleGradient';
import { CardTitle } from './CardTitle';
import { FullBleedCard } from './FullBleedCard';
import type { CardActions } from './GuideCardsProps';
import type { CardTestIds } from './GuideCarouselTestIds';
import { GuideHeader } from './GuideHeader';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { type CardSize, SizeConfig, useCardDimensions } from './SizeConfig';

interface Props extends CardActions {
  testIds: CardTestIds;
  guide: DisplayGuide;
  cardSize: CardSize;
}

/** Stays a skeleton until its title is measured, so that the card appears in one piece. */
export function GuideItem({
  testIds,
  guide,
  cardSize,
  onSelectGuide,
  showFollowStatus,
  onToggleFollow,
}: Props) {
  // Called before the early return, so that both passes run the same hooks in the same order.
  const dimensions = useCardDimensions(cardSize);
  const [titleLines, setTitleLines] = useState<string[]>();
  // Only undefined counts as not measured: an empty array is truthy and would end the skeleton
  // too. The skeleton gets the same guide and card size as the finished card, because lines
  // measured at another size would break elsewhere.
  if (!titleLines) {
    return <GuideItemSkeleton cardSize={cardSize} guide={guide} setTitleLines={setTitleLines} />;
  }

  // icon is the avatar's size and maxLines becomes numberOfLines, so both are taken out here.
  // Whatever else the configuration holds is spread onto the Text, so a new entry that isn't a
  // text prop has to be taken out as well.
  const { icon, maxLines, ...ownerText } = SizeConfig[cardSize].ownerName;
  const gradient = titleGradient(guide.titleBackgroundGradient);
  // The avatar and the owner's name sit on the colour in which the title's gradient starts, so the
  // three read as one block.
  const band = [styles.band, { backgroundColor: gradient.startColor }];
  // This View takes its size from the card, the only child in the layout flow, and is what the
  // absolutely positioned heart is placed against.
  return (
    <View>
      <Pressable
        testID="pressable-guide-item"
        accessibilityRole="imagebutton"
        onPress={() => onSelectGuide(guide)}
      >
        <FullBleedCard
          {...dimensions}
          backgroundImage={guide.coverImage.mediaUrl}
          testID={testIds.Background}
        >
          <View style={styles.body}>
            <GuideHeader guide={guide} width={dimensions.width} testIds={testIds} />
            <View>
              <View style={[band, styles.avatar]}>
                <AvatarCollection users={[guide.owner]} size={icon} />
              </View>
              <View style={[band, styles.owner]}>
                <Text
                  {...ownerText}
                  testID={testIds.Owner}
                  numberOfLines={maxLines}
                  ellipsizeMode="tail"
                  letterSpacing="$lg"
                  style={styles.shadow}
                >
                  {guide.owner.displayName?.toUpperCase()}
                </Text>
              </View>
              <CardTitle
                name={guide.name}
                cardSize={cardSize}
                gradient={gradient}
                defaultTextLines={titleLines}
                testId={testIds.Name}
              />
            </View>
          </View>
        </FullBleedCard>
      </Pressable>
      {/* Not inside the card: a screen reader takes a button as one element. */}
      {showFollowStatus && (
        <SaveButton
          testID={testIds.Save}
          isSaved={guide.userIsFollowing}
          onPress={() => onToggleFollow?.(guide)}
        />
      )}
    </View>
  );
}

/**
 * Keeps no state: isSaved picks the fill and what screen readers hear as selected. It is rendered
 * after the card and so lies above it, which gives it the touches in its corner. The icon is only
 * 12 wide, hence the padding and the hitSlop that extend the area to press.
 */
function SaveButton({ testID, isSaved, onPress }: { testID: string; isSaved: boolean; onPress: () => void }) {
  const t = useT();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={guideLabels.saveGuide(t)}
      aria-selected={isSaved}
      hitSlop={Spacing.md}
      style={styles.heart}
      onPress={onPress}
    >
      <Icon
        as={icons.Heart}
        size={12}
        color={Colors.Text.White}
        fill={isSaved ? Colors.Text.Black : 'none'}
      />
    </Pressable>
  );
}

/**
 * The body repeats the cover's corner radius and clips to it, so the coloured bands can't stick
 * out at the rounded corners. The heart's offsets equal the body's padding, which lines it up with
 * the card's content.
 */
const styles = StyleSheet.create({
  body: {
    flex: 1,
    justifyContent: 'space-between',
    padding: Spacing.md,
    borderRadius: Sizes.radius.md,
    overflow: 'hidden',
  },
  heart: { position: 'absolute', top: Spacing.md, right: Spacing.md, padding: Spacing.xs },
  band: { alignSelf: 'flex-start', maxWidth: '100%' },
  avatar: { padding: Spacing.xs },
  owner: { paddingHorizontal: Spacing.xs, paddingVertical: Spacing.xxs },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.03)',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 2 },
  },
});
