import { GradientBackgroundText } from 'attendee-common';
import type { TitleGradient } from '../data/model/Guide';
import { MAX_TITLE_SCALE } from '../styles/typography';
import { type CardSize, SizeConfig } from './SizeConfig';

interface Props {
  name: string;
  cardSize: CardSize;
  gradient: TitleGradient;
  testId: string;
  defaultTextLines?: readonly string[];
  setTextLines?: (lines: string[]) => void;
}

/** Shared by the card and its skeleton, so that the title breaks at the same places in both. */
export function CardTitle({ name, cardSize, gradient, ...props }: Props) {
  return (
    <GradientBackgroundText
      {...SizeConfig[cardSize].guideName}
      {...props}
      text={name.toUpperCase()}
      letterSpacing={0.15}
      maxFontSizeMultiplier={MAX_TITLE_SCALE}
      gradientStartColor={gradient.startColor}
      gradientEndColor={gradient.endColor}
    />
  );
}
