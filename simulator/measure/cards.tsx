/*
 * Builds the same 200 cards in two ways, so that their cost can be compared: once with the shared
 * card component inside its providers, once with a hand-written card of plain React Native
 * elements. Both take their texts and picture from one array, which keeps the content equal. The
 * two exported functions return elements and leave the rendering to the caller.
 */
import { LinkingContext, NavigationContainerRefContext } from '@react-navigation/native';
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventBookmarksProvider,
  SharedFullEventCard,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import type { ContextType } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { events } from '../services';

/** One that always loads: a placeholder in its place would be work that the plain card doesn't have. */
const picture = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/**
 * Every card is the same sold-out event; only the ids differ, from event-0 to event-199, and they
 * serve as React keys. The spread comes first so that the picture, id and badge here win over the
 * event's own.
 */
const cards = Array.from({ length: 200 }, (_, index) => ({
  ...events.soldOut,
  imageUrlOriginal: picture,
  id: `event-${index}`,
  badge: 'popular' as const,
}));

/** The cards only ask whether there is a navigation. */
const navigation = {} as ContextType<typeof NavigationContainerRefContext>;
/**
 * One object for all cards, made once, so that building the elements doesn't add an allocation per
 * card.
 */
const trackable = { screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL };

/**
 * The providers stand once around all the cards, so their cost is spread over 200 and not paid per
 * card.
 */
export const eventCards = () => (
  <ThemeProvider>
    <LinkingContext value={{ options: undefined }}>
      <NavigationContainerRefContext value={navigation}>
        <EventBookmarksProvider identifier="">
          {cards.map(card => (
            <SharedFullEventCard
              key={card.id}
              {...card}
              itemWidth={358}
              analyticsTrackable={trackable}
              onPressEventCard={open}
            />
          ))}
        </EventBookmarksProvider>
      </NavigationContainerRefContext>
    </LinkingContext>
  </ThemeProvider>
);

/**
 * Needs no providers, since the plain card reads nothing from a context.
 */
export const plainCards = () => cards.map(card => <PlainCard {...card} key={card.id} />);

/**
 * Writes out as fixed values what a component would work out from its props. A width of 358 at an
 * aspect ratio of 2 gives the frame's height of 179. The picture is 477 high and moved up by 119,
 * so the frame shows the part from 119 to 298 and cuts off the 179 below. The badge's text is
 * fixed too and doesn't follow the badge in the card's data. A change to the shared card's
 * structure has to be repeated here, or the two no longer compare like with like.
 */
function PlainCard({ title, dateTime, venue, price, imageUrlOriginal }: (typeof cards)[number]) {
  return (
    <View role="group" aria-label={title}>
      <View>
        <View style={styles.media}>
          <Pressable role="button" aria-label="Event cover image" onPress={open}>
            <View style={[styles.frame, { width: 358, height: 179 }]}>
              <Image
                role="img"
                source={{ uri: imageUrlOriginal }}
                style={[styles.picture, { top: -119, left: 0, width: 358, height: 477 }]}
              />
            </View>
          </Pressable>
          <View aria-hidden style={styles.overPicture}>
            <View style={styles.badge}>
              <View style={styles.badgeIcon}>
                <Icon size={12} />
              </View>
              <Text style={styles.badgeText}>POPULAR</Text>
            </View>
          </View>
        </View>
        <Pressable accessible={false} focusable={false} onPress={open}>
          <View style={styles.header}>
            <View style={styles.headerStart}>
              <Text role="heading" numberOfLines={2} style={styles.title}>
                {title}
              </Text>
            </View>
            <View style={styles.buttons}>
              <Pressable role="button" aria-label="Share" onPress={open} style={styles.button}>
                <Icon size={24} />
              </Pressable>
              <Pressable role="button" aria-label="Save" onPress={open} style={styles.button}>
                <Icon size={24} />
              </Pressable>
            </View>
          </View>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.line}>{`${dateTime} • ${venue}`}</Text>
          </View>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.line}>
              {price}
            </Text>
          </View>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The path is drawn on a 24 by 24 grid and scaled by the view box, so size 12 shows the same
 * triangle at half size. The fill takes its colour from the color property. Each plain card has
 * three of these, which makes 600 for the whole set.
 */
const Icon = ({ size }: { size: number }) => (
  <Svg viewBox="0 0 24 24" width={size} height={size} color="#161719" aria-hidden>
    <Path d="M12 3L21 21H3Z" fill="currentColor" />
  </Svg>
);

/**
 * Stands in for every press handler of both kinds of card, so neither creates a function per card.
 * Within this module the name hides the browser's global open.
 */
function open() {}

/**
 * The layer over the picture ignores pointers, so that a press on the badge still reaches the
 * picture. A 24 wide icon centred in a 44 wide button leaves 10 on each side; the right margin of
 * -10 takes that back and lines the last icon up with the card's edge.
 */
const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 2, overflow: 'hidden', borderRadius: 8 },
  frame: { overflow: 'hidden', borderRadius: 8 },
  picture: { position: 'absolute' },
  overPicture: { position: 'absolute', top: 12, right: 12, pointerEvents: 'none' },
  badge: { flexDirection: 'row', alignItems: 'center', height: 16, padding: 4, backgroundColor: '#d8ffd8' },
  badgeIcon: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontFamily: 'FoundersGroteskR-Bold', fontSize: 9, lineHeight: 9.9, letterSpacing: 0.27 },
  header: { flexDirection: 'row' },
  headerStart: { flex: 1, justifyContent: 'center', paddingTop: 8 },
  title: { paddingBottom: 4, fontFamily: 'FoundersGroteskR-Medium', fontSize: 18, lineHeight: 22.5 },
  buttons: { flexDirection: 'row', marginRight: -10, marginBottom: -8 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { fontFamily: 'FoundersGroteskR-Regular', fontSize: 15, lineHeight: 19.995, letterSpacing: 0.15 },
});
