/*
 * Shows an event's pictures in three groups: carousels with and without media, covers that are
 * fitted in two ways or can't be loaded, and headlines painted with a gradient. Sample events are
 * spread into the carousel, which picks out the video and the images it needs. The headlines share
 * one set of props, and a specimen overrides what it wants different. Each carousel keeps the last
 * thing reported to it in its own state and writes it underneath.
 */
import {
  CarouselView,
  FallbackImage,
  GradientBackgroundText,
  ImageDisplayStyle,
  ImageWithFallback,
} from 'attendee-common';
import { theme } from 'pellucine';
import { useState } from 'react';
import { View } from 'react-native';
import { events } from '../services';
import { Specimen, Specimens } from './Specimens';
import { Stack } from './Stack';

/**
 * The keys serve as specimen names, and two of them are also looked up further down, so rename
 * them in both places. The last title repeats 44 characters five times, 220 in all, to run past
 * the three lines that the headline allows.
 */
const titles = {
  'one line': 'JAZZ BY THE RIVER',
  'three lines': 'EVERYTHING THAT SHINES, HUMS AND GLOWS ON THE WATERFRONT AFTER DARK',
  'cut after three lines': 'ALL THE NIGHTS OF THE YEAR ON ONE LONG LIST '.repeat(5),
};
/**
 * Spread ahead of the other props, so that a later one wins: the specimen with "sunrise" replaces
 * the start colour and keeps the end colour from here.
 */
const headline = {
  fontFamily: theme.config.tokens.fonts.semibold,
  fontSize: 20,
  lineHeight: 28,
  letterSpacing: 0.15,
  color: '#000000',
  maxLines: 3,
  gradientStartColor: '#FF5E30',
  gradientEndColor: '#EAF5BE',
};

export function EventPicturesSection() {
  return (
    <>
      <Specimens title="Carousel">
        <Specimen name="video and pictures, active">
          <Carousel {...events.withVideo} isActive />
        </Specimen>
        <Specimen name="video and pictures, not active">
          <Carousel {...events.withVideo} />
        </Specimen>
        <Specimen name="pictures">
          <Carousel {...events.withPictures} />
        </Specimen>
        <Specimen name="nothing to show">
          <Carousel />
        </Specimen>
      </Specimens>
      <Specimens title="Cover">
        {(['cover', 'contain'] as const).map(resizeMode => (
          <Specimen key={resizeMode} name={resizeMode}>
            <View style={{ width: 200, height: 150 }}>
              <ImageWithFallback url={events.soldOut.imageUrlOriginal} resizeMode={resizeMode} />
            </View>
          </Specimen>
        ))}
        <Specimen name="can't be loaded">
          <View style={{ width: 200, height: 100 }}>
            <ImageWithFallback url="/pictures/events/lost.svg" />
          </View>
        </Specimen>
        <Specimen name="square placeholder">
          <View style={{ width: 100, height: 100 }}>
            <FallbackImage displayStyle={ImageDisplayStyle.Squared} />
          </View>
        </Specimen>
      </Specimens>
      <Specimens title="Headline on gradients">
        {Object.entries(titles).map(([name, text]) => (
          <Specimen key={name} name={name} wide>
            <GradientBackgroundText {...headline} text={text} />
          </Specimen>
        ))}
        <Specimen name="centred" wide>
          <GradientBackgroundText {...headline} text={titles['three lines']} textAlign="center" />
        </Specimen>
        <Specimen name="unreadable colours" wide>
          <GradientBackgroundText {...headline} text={titles['one line']} gradientStartColor="sunrise" />
        </Specimen>
      </Specimens>
    </>
  );
}

/**
 * Everything is optional, so that an event without a video, or no event at all, can be passed.
 */
interface CarouselProps {
  video?: { url: string };
  images?: readonly string[];
  isActive?: boolean;
}

/**
 * The carousel is told that it is 343 square, but its box is 343 by 171.5 and hides what
 * overflows, so half of the height is cut off.
 */
function Carousel({ video, images, isActive = false }: CarouselProps) {
  // A press writes a fixed word, while onAction hands its argument straight to the setter. Either
  // one replaces what was there before.
  const [log, setLog] = useState('');
  return (
    <>
      <Stack height={172}>
        <View style={{ height: 171.5, width: 343, overflow: 'hidden' }}>
          <CarouselView
            eventTitle="Late Jazz"
            videoUrl={video?.url}
            imageUrls={images}
            width={343}
            height={343}
            isActive={isActive}
            onPress={() => setLog('pressed')}
            onAction={setLog}
          />
        </View>
      </Stack>
      {log}
    </>
  );
}
