import { createElement, Fragment, type ReactElement, type ReactNode, useSyncExternalStore } from 'react';
import { formatText, type TextParams } from './formatText';
import { translationClient } from './TranslationClient';

export interface ScreenText {
  (source: string, params?: TextParams): string;
  /** With elements among the values: the pieces of text and the elements in the order of the translation. */
  (source: string, params: TextParams<ReactElement>): ReactNode;
}

/** The screen's translation function; the screen draws again when the locale changes or its texts arrive. */
export function useT(): ScreenText {
  return useSyncExternalStore(translationClient.observe, () => screenText);
}

let screenText = createScreenText();

/** A new function for each state of the translations, so that memoised texts are made anew. */
function createScreenText(): ScreenText {
  return ((source: string, params?: TextParams<ReactElement>) => {
    const text = formatText(source, params);
    return Array.isArray(text) ? createElement(Fragment, null, ...text) : text;
  }) as ScreenText;
}

translationClient.observe(event => {
  if (event === 'localeChanged') screenText = createScreenText();
});
