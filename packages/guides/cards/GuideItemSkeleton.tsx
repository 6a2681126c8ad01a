/*
 * Draws a placeholder of a card's size with three bars where the title will stand. Given a guide,
 * it also lays out the real title at zero opacity, and the line breaks found there go to
 * setTitleLines, which is how GuideItem learns that it can show the finished card. Without a guide
 * it is a plain placeholder that stays until its parent replaces it.
 */
import { Loading } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import type { Guide } from '../data/model/Guide';
import { Colors } from '../styles/Colors';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { FallBackGradient } from '../styles/titleGradient';
import { fontSize } from '../styles/typography';
import { CardTitle } from './CardTitle';
import { type CardSize, useCardDimensions } from './SizeConfig';

interface Props {
  cardSize: CardSize;
  /** Its title is measured on an invisible copy. */
  guide?: Guide;
  setTitleLines?: (lines: string[]) => void;
}

export function GuideItemSkeleton({ cardSize, guide, setTitleLines }: Props) {
  const { width, height } = useCardDimensions(cardSize);
  // The bars grow with the card until the font size caps them. At a width of 200 the first term is
  // 17.4, which gives bars 21.75 high if the cap isn't lower.
  const barHeight = Math.min(0.087 * width, fontSize.xxl) * 1.25;
  return (
    <View style={[styles.card, { width, height }]}>
      <Loading.ContentLoader
        width={width}
        height={height}
        backgroundColor={Colors.Background.Skeleton}
        foregroundColor={Colors.Background.Primary}
      >
        <Loading.Rect {...CORNERS} width={width} height={height} />
        {BAR_WIDTHS.map((share, index) => (
          <Loading.Rect
            key={share}
            {...CORNERS}
            x={Spacing.md}
            y={0.71 * height + index * (barHeight + Spacing.xs)}
            width={share * width - Spacing.md}
            height={barHeight}
          />
        ))}
      </Loading.ContentLoader>
      {guide && (
        <View aria-hidden pointerEvents="none" style={styles.measure}>
          <CardTitle
            name={guide.name}
            cardSize={cardSize}
            gradient={FallBackGradient}
            testId=""
            setTextLines={setTitleLines}
          />
        </View>
      )}
    </View>
  );
}

const CORNERS = { rx: Sizes.radius.sm, ry: Sizes.radius.sm };
/**
 * Shares of the card's width at which the bars end: each starts at md and is md shorter, so on a
 * card 200 wide they end at 100, 140 and 120. They also serve as keys and must differ.
 */
const BAR_WIDTHS = [0.5, 0.7, 0.6];

/**
 * The measured copy needs the full width and the same padding as the body of the finished card, or
 * its title would wrap differently. Opacity hides it without taking it out of layout.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end' },
  measure: { position: 'absolute', width: '100%', padding: Spacing.md, opacity: 0 },
});
