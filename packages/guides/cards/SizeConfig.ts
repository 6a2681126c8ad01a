import { theme } from 'pellucine';
import { Dimensions } from 'react-native';
import { Colors } from '../styles/Colors';
import { fontSize, lineHeight } from '../styles/typography';
import { GUIDES_CAROUSEL_ROW_HEIGHT } from './carouselRowHeight';

export type CardSize = 'Small' | 'Medium';

const windowWidth = Dimensions.get('window').width;

// The title is rendered by a plain `Text`, which doesn't resolve "$" tokens.
const text = { fontFamily: theme.config.tokens.fonts.bold, color: Colors.Text.Black };

export const SizeConfig = {
  Small: {
    dimensions: { width: 0.44 * windowWidth, height: 0.66 * windowWidth },
    ownerName: { ...text, icon: 20, fontSize: fontSize.xxs, lineHeight: lineHeight.xxs, maxLines: 1 },
    guideName: { ...text, fontSize: fontSize.sm, lineHeight: lineHeight.sm, maxLines: 3 },
  },
  Medium: {
    dimensions: { width: 238, height: GUIDES_CAROUSEL_ROW_HEIGHT },
    ownerName: { ...text, icon: 24, fontSize: fontSize.xs, lineHeight: lineHeight.xs, maxLines: 1 },
    guideName: { ...text, fontSize: fontSize.md, lineHeight: 16.5, maxLines: 3 },
  },
} satisfies Record<CardSize, unknown>;
