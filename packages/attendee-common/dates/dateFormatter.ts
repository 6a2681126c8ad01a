const formatters = new Map<string, Intl.DateTimeFormat>();

/** Making one takes an old phone longer than drawing the text, and a feed needs the same few again and again. */
export function dateFormatter(locale: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = locale + JSON.stringify(options);
  const found = formatters.get(key) ?? new Intl.DateTimeFormat(locale, options);
  formatters.set(key, found);
  return found;
}
