/** From "A" to the regional indicator symbol A. */
const REGIONAL_INDICATOR_OFFSET = 127397;

export const getFlagEmoji = (regionCode: string): string =>
  String.fromCodePoint(
    ...Array.from(regionCode.toUpperCase(), letter => REGIONAL_INDICATOR_OFFSET + letter.charCodeAt(0)),
  );
