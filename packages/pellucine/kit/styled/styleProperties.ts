/** The group in which a "$" token is looked up, by style property. */
export const tokenGroups: Record<string, string> = {
  ...group(
    'colors',
    `color backgroundColor borderColor borderTopColor borderBottomColor borderLeftColor borderRightColor
    borderStartColor borderEndColor shadowColor textDecorationColor outlineColor tintColor fill stroke
    trackColor thumbColor activeThumbColor ios_backgroundColor placeholderTextColor selectionColor`,
  ),
  ...group(
    'space',
    `padding paddingHorizontal paddingVertical paddingTop paddingBottom paddingLeft paddingRight paddingStart
    paddingEnd margin marginHorizontal marginVertical marginTop marginBottom marginLeft marginRight marginStart
    marginEnd gap rowGap columnGap top bottom left right start end inset width height minWidth minHeight maxWidth
    maxHeight flexBasis`,
  ),
  ...group(
    'radii',
    `borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius borderBottomRightRadius
    borderTopStartRadius borderTopEndRadius borderBottomStartRadius borderBottomEndRadius`,
  ),
  ...group(
    'borderWidths',
    `borderWidth borderTopWidth borderBottomWidth borderLeftWidth borderRightWidth borderStartWidth
    borderEndWidth`,
  ),
  ...group('fonts', 'fontFamily'),
  ...group('fontSizes', 'fontSize'),
  ...group('fontWeights', 'fontWeight'),
  ...group('lineHeights', 'lineHeight'),
  ...group('letterSpacings', 'letterSpacing'),
  ...group('opacity', 'opacity shadowOpacity'),
};

/** Colours that a native component takes as a prop, not in its style. */
export const nativeColors = new Set(
  words(`tintColor fill stroke trackColor thumbColor activeThumbColor ios_backgroundColor placeholderTextColor
    selectionColor`),
);

/**
 * None of these has a token group, so `resolveText` returns undefined for a "$" text here and
 * `applyRules` drops it: flex takes 1, but "$1" leaves flex unset. Plain values go through
 * unchanged.
 */
const withoutTokens = words(`
  alignContent alignItems alignSelf aspectRatio display direction flex flexDirection flexGrow flexShrink flexWrap
  justifyContent overflow position zIndex transform transformOrigin backfaceVisibility borderStyle borderCurve
  outlineStyle outlineWidth outlineOffset shadowOffset shadowRadius elevation boxShadow filter mixBlendMode
  isolation cursor fontStyle fontVariant includeFontPadding textAlign textAlignVertical textDecorationLine
  textDecorationStyle textShadowColor textShadowOffset textShadowRadius textTransform userSelect verticalAlign
  writingDirection`);

/**
 * When a rule's `props` block names one of these, `resolveStyle` puts the value into the style
 * instead of handing it to the component. Native colours are filtered out although they have a
 * token group: their "$" tokens still resolve, but the result arrives as a prop.
 */
export const styleProperties = new Set([
  ...Object.keys(tokenGroups).filter(name => !nativeColors.has(name)),
  ...withoutTokens,
]);

/** A later shorthand resets its longhands; in React Native the longhands would always win. */
export const sidesOf: Record<string, string[]> = {
  padding: sides('padding', ''),
  paddingHorizontal: ['paddingLeft', 'paddingRight', 'paddingStart', 'paddingEnd'],
  paddingVertical: ['paddingTop', 'paddingBottom'],
  margin: sides('margin', ''),
  marginHorizontal: ['marginLeft', 'marginRight', 'marginStart', 'marginEnd'],
  marginVertical: ['marginTop', 'marginBottom'],
  borderWidth: sides('border', 'Width'),
  borderColor: sides('border', 'Color'),
  borderRadius: Object.keys(tokenGroups).filter(name => /^border.+Radius$/.test(name)),
  gap: ['rowGap', 'columnGap'],
};

/**
 * Puts each side between the two halves of a name: `sides('border', 'Width')` gives
 * "borderTopWidth", `sides('padding', '')` gives "paddingTop".
 */
function sides(start: string, end: string) {
  // For borders this also yields names such as "borderHorizontalWidth" that no token group lists.
  // `applyRules` only deletes these keys, and deleting an absent one changes nothing.
  return words('Horizontal Vertical Top Bottom Left Right Start End').map(side => start + side + end);
}

/**
 * Has to stay a function declaration, like `sides` and `words`: the constants above call it while
 * the module loads, before a `const` down here would have a value.
 */
function group(name: string, properties: string) {
  return Object.fromEntries(words(properties).map(property => [property, name]));
}

function words(text: string) {
  // Without the trim, a list that opens with a line break, as `withoutTokens` does, would begin
  // with an empty name.
  return text.trim().split(/\s+/);
}
