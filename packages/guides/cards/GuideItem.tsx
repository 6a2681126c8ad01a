import { Text } from 'pellucine';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarCollection } from '../avatars/AvatarCollection';
import type { DisplayGuide } from '../data/model/Guide';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { titleGradient } from '../styles/titleGradient';
import { CardTitle } from './CardTitle';
import { FullBleedCard } from './FullBleedCard';
import type { CardActions } from './GuideCardsProps';
import type { CardTestIds } from './GuideCarouselTestIds';
import { GuideHeader } from './GuideHeader';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { type CardSize, SizeConfig } from './SizeConfig';

interface Props extends CardActions {
  testIds: CardTestIds;
  guide: DisplayGuide;
  cardSize: CardSize;
}

/** Stays a skeleton until its title is measured, so that the card appears in one piece. */
export function GuideItem({ testIds, guide, cardSize, onSelectGuide, ...follow }: Props) {
  const [titleLines, setTitleLines] = useState<string[]>();
  if (!titleLines) {
    return <GuideItemSkeleton cardSize={cardSize} guide={guide} setTitleLines={setTitleLines} />;
  }

  const { dimensions, ownerName } = SizeConfig[cardSize];
  const { icon, maxLines, ...ownerText } = ownerName;
  const gradient = titleGradient(guide.titleBackgroundGradient);
  const band = [styles.band, { backgroundColor: gradient.startColor }];
  return (
    <Pressable
      testID="pressable-guide-item"
      accessibilityRole="imagebutton"
      onPress={() => onSelectGuide(guide)}
    >
      <FullBleedCard {...dimensions} backgroundImage={guide.coverImage.mediaUrl} testID={testIds.Background}>
        <View style={styles.body}>
          <GuideHeader {...follow} guide={guide} width={dimensions.width} testIds={testIds} />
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
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    justifyContent: 'space-between',
    padding: Spacing.md,
    borderRadius: Sizes.radius.md,
    overflow: 'hidden',
  },
  band: { alignSelf: 'flex-start', maxWidth: '100%' },
  avatar: { padding: Spacing.xs },
  owner: { paddingHorizontal: Spacing.xs, paddingVertical: Spacing.xxs },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.03)',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 2 },
  },
});
