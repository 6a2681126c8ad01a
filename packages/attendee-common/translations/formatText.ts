import { IntlMessageFormat } from 'intl-messageformat';
import { translationClient } from './TranslationClient';

type TextValue = string | number | null | undefined;

/** The values of a text's placeholders under their names, and notes for translators. */
export interface TextParams<Value = TextValue> {
  /** Where the text is shown. Part of the text's identity: another context has another translation. */
  _context?: string;
  _comment?: string;
  [placeholder: string]: Value | TextValue;
}

/**
 * The translation with its placeholders filled. Without one, or where a translator broke it, the English text;
 * and a text that is no pattern as it stands. Values that aren't texts come back between the pieces of text.
 */
export function formatText<Value = never>(
  source: string,
  params: TextParams<Value> = {},
): string | Value | (string | Value)[] {
  const translation = translationClient.translationOf(source, params._context);
  return (
    (translation
      ? fill(withCountName(translation, source), translationClient.shownLocale, params)
      : undefined) ??
    fill(source, 'en', params) ??
    source
  );
}

/** The service delivers some plural forms as "{???, plural, ...": the name of the count stands in the source. */
function withCountName(translation: string, source: string) {
  const [, name] = /^\{\s*(\w+)\s*,/.exec(source) ?? [];
  return name ? translation.replace(/^\{\?\?\?/, () => `{${name}`) : translation;
}

function fill<Value>(pattern: string, locale: string, params: TextParams<Value>) {
  if (!/[{']/.test(pattern)) return pattern;
  try {
    return messageOf(pattern, locale).format<Value>(params);
  } catch {
    return undefined;
  }
}

const messages = new Map<string, IntlMessageFormat>();

/** Reading a pattern takes a phone longer than filling it, and lists fill the same one for each row. */
function messageOf(pattern: string, locale: string) {
  const key = `${locale} ${pattern}`;
  let message = messages.get(key);
  if (!message) {
    message = new IntlMessageFormat(pattern, locale.replace('_', '-'), undefined, { ignoreTag: true });
    messages.set(key, message);
  }
  return message;
}
