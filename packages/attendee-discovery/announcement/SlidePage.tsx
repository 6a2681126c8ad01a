/*
 * Renders one page of the announcement pager, an image above a gradient title and a subtitle. The
 * image and font sizes derive from the window, so the page lays itself out again when the window
 * or its font scale changes.
 */
import { color, font, GradientBackgroundText } from 'attendee-common';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { getImageHeight, scaleFont } from './slideMetrics';
import type { AnnouncementSlide } from './useAnnouncementSlides';

export function SlidePage({ slide }: { slide: AnnouncementSlide }) {
  const window = useWindowDimensions();
  // The page has to be exactly one window wide, because the pager computes offsets as index times
  // that width: at 390, the third slide starts at 780.
  const { width } = window;
  return (
    <View style={{ width }}>
      <Image
        aria-hidden
        alt={slide.subtitle}
        source={slide.image}
        resizeMode="contain"
        style={{ width, height: getImageHeight(window) }}
      />
      <View style={styles.texts}>
        <GradientBackgroundText
          text={slide.title.toUpperCase()}
          gradientStartColor="#FF5E30"
          gradientEndColor="#EAF5BE"
          color={color.text.corefgBase}
          fontFamily={font.family.bold}
          fontSize={scaleFont(32, window)}
          lineHeight={40}
          maxFontSizeMultiplier={1.3}
          maxLines={4}
          textAlign="center"
        />
        <Text style={[styles.subtitle, { fontSize: scaleFont(15, window) }]}>{slide.subtitle}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  subtitle: { fontFamily: font.family.regular, textAlign: 'center', color: color.text.corefgBase },
});
