import { type ComponentPropsWithRef, use, useSyncExternalStore } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, useWindowDimensions as useWebWindowDimensions, Text as WebText } from 'react-native-web';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext.js';
import { watched } from './watched';

/** The text size of the system's settings. A browser has none, so it is applied here. */
export const fontScale = watched(1);

const DEFAULT_FONT_SIZE = 14;

export function useWindowDimensions() {
  return { ...useWebWindowDimensions(), fontScale: useFontScale() };
}

export function Text(props: ComponentPropsWithRef<typeof WebText>) {
  const systemScale = useFontScale();
  if (systemScale === 1 || props.allowFontScaling === false) return <WebText {...props} />;
  const scale = Math.min(systemScale, props.maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  // A nested text without a size inherits one that is scaled already.
  const defaultSize = use(TextAncestorContext) ? undefined : DEFAULT_FONT_SIZE;
  return <WebText {...props} style={[props.style, scaled(props.style, scale, defaultSize)]} />;
}

const useFontScale = () => useSyncExternalStore(fontScale.subscribe, fontScale.get);

function scaled(style: StyleProp<TextStyle>, scale: number, defaultSize: number | undefined): TextStyle {
  const { fontSize = defaultSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return { fontSize: fontSize && fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
}
