import { Loading } from 'pellucine';
import { useState } from 'react';
import { type ColorValue, processColor, StyleSheet, Text, View } from 'react-native';
import { color as palette } from '../../palette/color';
import { sizing } from '../../palette/sizing';
import { LinearGradient } from './LinearGradient';
import { MeasuredText } from './MeasuredText';
import { processLinearGradientColors } from './processLinearGradientColors';

interface Props {
  text: string;
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  color: ColorValue;
  maxLines: number;
  /** How far the text follows the system's text size. */
  maxFontSizeMultiplier?: number;
  letterSpacing?: number;
  textAlign?: 'left' | 'center';
  /** The view id of each line. */
  testId?: string;
  gradientStartColor: string;
  gradientEndColor: string;
  /** The lines of an earlier measurement, shown until this one is done. */
  defaultTextLines?: readonly string[];
  setTextLines?: (lines: string[]) => void;
}

/** A headline with a gradient behind each line, whose direction alternates. */
export function GradientBackgroundText({
  text,
  fontFamily,
  fontSize,
  lineHeight,
  color,
  maxLines,
  maxFontSizeMultiplier,
  letterSpacing,
  textAlign,
  testId,
  gradientStartColor,
  gradientEndColor,
  defaultTextLines = [],
  setTextLines,
}: Props) {
  const [measured, setMeasured] = useState<{ text: string; lines: string[] }>();
  if (!text) return null;

  const typeface = { fontFamily, fontSize, lineHeight, ...(letterSpacing ? { letterSpacing } : {}) };
  const lines = measured?.text === text ? measured.lines : defaultTextLines;
  const colors = validColors(gradientStartColor, gradientEndColor);
  const swappedColors = [...colors].reverse();

  function keepLines(laidOut: string[]) {
    const lines = withinLimit(laidOut, maxLines);
    if (lines.length === 0) return;
    setMeasured({ text, lines });
    setTextLines?.(lines);
  }

  return (
    <View style={textAlign === 'center' && styles.centered}>
      <View style={styles.measure} aria-hidden pointerEvents="none">
        <MeasuredText
          numberOfLines={maxLines}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          ellipsizeMode="tail"
          style={[typeface, styles.padding]}
          onLines={keepLines}
        >
          {text}
        </MeasuredText>
      </View>
      {lines.length === 0 && (
        <Loading.ContentLoader
          width={270}
          height={30}
          backgroundColor={palette.background.primary}
          foregroundColor={palette.background.skeleton}
        >
          <Loading.Rect width={270} height={30} rx={sizing.radius.sm} />
        </Loading.ContentLoader>
      )}
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines hold no state and may repeat
        <View key={index} testID={testId} style={styles.row}>
          <LinearGradient
            colors={index % 2 === 0 ? colors : swappedColors}
            direction="right"
            style={styles.band}
          >
            <Text
              numberOfLines={1}
              ellipsizeMode="tail"
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={[typeface, styles.padding, styles.line, { color }]}
            >
              {line.trimEnd()}
            </Text>
          </LinearGradient>
        </View>
      ))}
    </View>
  );
}

/** Android also reports the lines beyond the limit. They go into the last one, which is cut where its band ends. */
function withinLimit(lines: string[], limit: number) {
  return lines.length > limit ? [...lines.slice(0, limit - 1), lines.slice(limit - 1).join('')] : lines;
}

/** Guides come with colours of their own. An invalid one costs the gradient, not the screen. */
function validColors(...colors: string[]) {
  const areValid = colors.every(color => typeof processColor(color) === 'number');
  return processLinearGradientColors(areValid ? colors : colors.map(() => 'transparent'));
}

const styles = StyleSheet.create({
  centered: { width: '100%', alignItems: 'center' },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
  padding: { paddingHorizontal: 4, paddingVertical: 2 },
  row: { flexDirection: 'row', maxWidth: '100%' },
  band: { flexShrink: 1, justifyContent: 'center' },
  line: {
    textShadowColor: palette.shadow.elevation5,
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 2 },
  },
});
