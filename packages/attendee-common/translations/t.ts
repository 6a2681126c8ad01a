import { formatText, type TextParams } from './formatText';

/** The text in the locale of this moment. Screens take `useT`, which follows later changes. */
export function t(source: string, params?: TextParams): string {
  return formatText(source, params) as string;
}
