/*
 * Lays the prompts out as chips in at most two rows inside one horizontal scroller, and turns a
 * press into a navigation and a tracked click. The rows are cut from the data by position, so the
 * order of the list decides where a chip stands. A chip knows only its label and a callback; the
 * closure made while mapping binds it to its prompt. The whole prompt travels to the chat as route
 * parameter, while analytics gets only the label.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { color, font, useT } from 'attendee-common';
import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { trackPromptClick } from '../chatAnalytics';
import type { PrefilledPrompt } from './prompts';
import { SymbolAIGradientIcon } from './SymbolAIGradientIcon';

interface Props {
  /**
   * The types must be unique, as they are the React keys of the chips, and the type of its first
   * prompt is the key of a row. Memo compares by reference, so a new array with the same prompts
   * renders again.
   */
  data: readonly PrefilledPrompt[];
  isAuthenticated: boolean;
}

/**
 * Chips in the upper row; the rest go to the lower one. Six prompts make rows of 3 and 3, seven
 * make 3 and 4, and two make a single row.
 */
const FIRST_ROW_LENGTH = 3;

/** The prompts that open the chat, in two rows that scroll together. Memoised: the feed around it renders often. */
export const PromptCarousel = memo(function PromptCarousel({ data, isAuthenticated }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<DiscoveryRoutes>>();
  // An empty row is dropped, since it has no first prompt to take a key from and would still add
  // the gap between rows. With no data at all the divider still shows.
  const rows = [data.slice(0, FIRST_ROW_LENGTH), data.slice(FIRST_ROW_LENGTH)].filter(row => row.length > 0);

  function openChat(prompt: PrefilledPrompt) {
    // The chat needs more than the label: readPrompt in prompts.ts accepts a parameter only if
    // both type and label are filled.
    navigation.navigate('ConciergeChatScreen', { prefilledPromptItem: prompt });
    trackPromptClick(prompt.label, isAuthenticated);
  }

  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // The chips' shadows reach beyond the rows.
        style={styles.carousel}
        contentContainerStyle={styles.rows}
      >
        {rows.map(row => (
          <View key={row[0]?.type} style={styles.row}>
            {row.map(prompt => (
              <Chip key={prompt.type} label={prompt.label} onPress={() => openChat(prompt)} />
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.divider} />
    </View>
  );
});

/**
 * The visible label is cut to one line, but the accessibility label holds it in full. The icon is
 * hidden from screen readers so that its own label isn't read as well. Both of its gradient
 * colours are the same, which gives a flat fill.
 */
function Chip({ label, onPress }: { label: string; onPress(): void }) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Use prompt: {prompt}', { prompt: label })}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <SymbolAIGradientIcon
        accessible={false}
        aria-hidden
        size={20}
        startColor={color.background.bgInverse}
        endColor={color.background.bgInverse}
      />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * A scroll view clips its content, so the rows get this much padding above and below, and an equal
 * negative margin takes the room back from the layout around them. The two must stay equal, or the
 * carousel shifts its neighbours.
 */
const SHADOW_ROOM = 8;

/**
 * The chip's radius of 22 is half its height of 44, which makes its ends half circles. The shadow
 * properties draw the shadow on iOS, elevation draws it on Android.
 */
const styles = StyleSheet.create({
  carousel: { marginVertical: -SHADOW_ROOM },
  rows: { flexDirection: 'column', gap: 8, paddingHorizontal: 16, paddingVertical: SHADOW_ROOM },
  row: { flexDirection: 'row', gap: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: color.background.surface,
    shadowColor: color.shadow.elevation2,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
    shadowOpacity: 0.08,
    elevation: 4,
  },
  pressed: { opacity: 0.7 },
  label: { fontFamily: font.family.regular, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
  divider: {
    height: 1,
    margin: 16,
    backgroundColor: color.border.coreBase,
  },
});
