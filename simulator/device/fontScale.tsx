import { type ComponentPropsWithRef, use, useSyncExternalStore } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import {
  StyleSheet,
  useWindowDimensions as useWebWindowDimensions,
  Text as WebText,
  TextInput as WebTextInput,
} from 'react-native-web';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext.js';
import { phonePlatform } from './phone';
import { watched } from './watched';

/** The text size of the system's settings. A browser has none, so it is applied here. */
export const fontScale = watched(1);

const DEFAULT_FONT_SIZE = 14;

export function useWindowDimensions() {
  return { ...useWebWindowDimensions(), fontScale: useFontScale() };
}

export function Text(props: ComponentPropsWithRef<typeof WebText>) {
  const scale = useScaleOf(props);
  // A nested text without a size inherits one that is scaled already.
  const defaultSize = use(TextAncestorContext) ? undefined : DEFAULT_FONT_SIZE;
  if (scale === 1) return <WebText {...props} />;
  return <WebText {...props} style={[props.style, scaled(props.style, scale, defaultSize)]} />;
}

function ScaledTextInput({ onContentSizeChange, ...input }: ComponentPropsWithRef<typeof WebTextInput>) {
  // iOS reports a new size only when it lays out the field, and one with a height keeps its layout.
  const isMeasured = phonePlatform === 'android' || StyleSheet.flatten(input.style)?.height === undefined;
  const props = isMeasured ? { ...input, onContentSizeChange } : input;
  const scale = useScaleOf(props);
  if (scale === 1) return <WebTextInput {...props} />;
  return <WebTextInput {...props} style={[props.style, scaled(props.style, scale, DEFAULT_FONT_SIZE)]} />;
}

export const TextInput = Object.assign(ScaledTextInput, { State: WebTextInput.State });

function useScaleOf({
  allowFontScaling,
  maxFontSizeMultiplier,
}: Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>) {
  const systemScale = useFontScale();
  if (allowFontScaling === false) return 1;
  return Math.min(systemScale, maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
}

const useFontScale = () => useSyncExternalStore(fontScale.subscribe, fontScale.get);

function scaled(style: StyleProp<TextStyle>, scale: number, defaultSize: number | undefined): TextStyle {
  const { fontSize = defaultSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return { fontSize: fontSize && fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
}
