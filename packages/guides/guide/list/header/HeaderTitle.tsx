/*
 * Draws the guide's name in capitals on a gradient, in at most three lines. The real header passes
 * known lines in through `defaultTextLines`, and the skeleton takes lines out through
 * `setTextLines`; the font settings are the same for both, which keeps those lines valid.
 */
import { GradientBackgroundText } from 'attendee-common';
import { theme } from 'pellucine';
import type { Guide } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { titleGradient } from '../../../styles/titleGradient';
import { fontSize, lineHeight, MAX_TITLE_SCALE } from '../../../styles/typography';
import { GuideListViewTestId } from '../GuideListViewTestId';

interface Props {
  name: string;
  gradient?: Guide['titleBackgroundGradient'];
  defaultTextLines?: readonly string[];
  /**
   * The lines are those of the upper-cased name, so they can't be compared with `name` as it
   * stands.
   */
  setTextLines?: (lines: string[]) => void;
}

export function HeaderTitle({ name, gradient, defaultTextLines, setTextLines }: Props) {
  const { startColor, endColor } = titleGradient(gradient);
  return (
    <GradientBackgroundText
      testId={GuideListViewTestId.Jubrel.Name}
      text={name.toUpperCase()}
      defaultTextLines={defaultTextLines}
      setTextLines={setTextLines}
      gradientStartColor={startColor}
      gradientEndColor={endColor}
      color={Colors.Text.Black}
      fontFamily={theme.config.tokens.fonts.semibold}
      fontSize={fontSize.xl}
      lineHeight={lineHeight.xl}
      letterSpacing={0.15}
      maxFontSizeMultiplier={MAX_TITLE_SCALE}
      maxLines={3}
    />
  );
}
