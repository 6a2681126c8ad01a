import { theme } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { Colors } from '../styles/Colors';
import { fontSize, lineHeight } from '../styles/typography';
import { GUIDES_CAROUSEL_ROW_HEIGHT } from './carouselRowHeight';

export type CardSize = 'Small' | 'Medium';

// The title is rendered by a plain `Text`, which doesn't resolve "$" tokens.
const text = { fontFamily: theme.config.tokens.fonts.bold, color: Colors.Text.Black };

export const SizeConfig = {
  Small: {
    ownerName: { ...text, icon: 20, fontSize: fontSize.xxs, lineHeight: lineHeight.xxs, maxLines: 1 },
    guideName: { ...text, fontSize: fontSize.sm, lineHeight: lineHeight.sm, maxLines: 3 },
  },
  Medium: {
    ownerName: { ...text, icon: 24, fontSize: fontSize.xs, lineHeight: lineHeight.xs, maxLines: 1 },
    guideName: { ...text, fontSize: fontSize.md, lineHeight: 16.5, maxLines: 3 },
  },
} satisfies Record<CardSize, unknown>;

export const MEDIUM_CARD = { width: 238, height: GUIDES_CAROUSEL_ROW_HEIGHT };

/** Two small cards stand side by side, also after the phone was folded. */
export function useCardDimensions(cardSize: CardSize) {
  const { width } = useWindowDimensions();
  return cardSize === 'Medium' ? MEDIUM_CARD : { width: 0.44 * width, height: 0.66 * width };
}
