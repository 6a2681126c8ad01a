import { processColor } from 'react-native';
import type { TitleGradient } from '../data/model/Guide';

export const FallBackGradient: TitleGradient = { startColor: 'rgba(0,0,0,0)', endColor: 'rgba(0,0,0,0)' };

/** The guide's own gradient if both of its colours are valid. */
export const titleGradient = (gradient?: TitleGradient): TitleGradient =>
  gradient && isColor(gradient.startColor) && isColor(gradient.endColor) ? gradient : FallBackGradient;

const isColor = (text: string) => typeof processColor(text) === 'number';
