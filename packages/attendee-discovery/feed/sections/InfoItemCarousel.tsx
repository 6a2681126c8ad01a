/*
 * Draws a row of cards that scrolls sideways, in the order of the items given, and hands the whole
 * item back to the caller when its card is pressed. The carousel keeps no state of its own; each
 * card works out its width and count label from the window, its font scale and the item.
 */
import { color, font, useLineLimit, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { InfoItem } from './InfoItem';

interface Props {
  items: readonly InfoItem[];
  onPressCard: (item: InfoItem) => void;
}

/**
 * An item with an empty id is keyed by its position, such as `info-item-2`, because several empty
 * keys would clash.
 */
export function InfoItemCarousel({ items, onPressCard }: Props) {
  return (
    <ScrollView
      testID="info-item-carousel"
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.carousel}
    >
      {items.map((item, index) => (
        <InfoItemCard key={item.id || `info-item-${index}`} item={item} onPressCard={onPressCard} />
      ))}
    </ScrollView>
  );
}

function InfoItemCard({ item, onPressCard }: { item: InfoItem; onPressCard: Props['onPressCard'] }) {
  const t = useT();
  const titleLines = useLineLimit(2);
  const descriptionLines = useLineLimit(3);
  const window = useWindowDimensions();
  // Grows with the type, which would be broken within its words otherwise.
  const width = Math.min(CARD_WIDTH * Math.max(window.fontScale, 1), window.width - 2 * INSET);
  // An empty `countLabel` is kept, as `??` passes over only null and undefined. Without a label, a
  // count of 1 takes the singular, and 0 or 5 the plural.
  const countLabel = item.countLabel ?? (item.count === 1 ? t('event') : t('events'));
  return (
    <Pressable
      testID={`info-item-card-${item.id}`}
      accessibilityRole="button"
      onPress={() => onPressCard(item)}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      <Text testID="info-item-title" numberOfLines={titleLines} style={styles.title}>
        {item.title}
      </Text>
      <Text testID="info-item-description" numberOfLines={descriptionLines} style={styles.description}>
        {item.description}
      </Text>
      <View style={styles.foot}>
        <Text testID="info-item-count" style={styles.count}>{`${item.count} ${countLabel}`}</Text>
        <PellucineIcon
          testID="info-item-arrow-icon"
          as={icons.custom.ArrowRight}
          size={20}
          color={color.text.corefgBase}
        />
      </View>
    </Pressable>
  );
}

/**
 * The width at a font scale of 1 or less. A scale of 1.4 widens the card to 231; a scale of 2 asks
 * for 330, which a window 360 wide cuts to 360 - 2 * 16 = 328.
 */
const CARD_WIDTH = 165;
const INSET = 16;

/**
 * The title reserves two of its lines, 2 * 22.5 = 45, so at normal type the description starts at
 * the same height below a short title. The automatic top margin of `foot` pushes the count and
 * arrow to the card's bottom edge.
 */
const styles = StyleSheet.create({
  carousel: { minHeight: 240, alignItems: 'center', gap: 16, paddingHorizontal: INSET },
  card: {
    minHeight: 214,
    gap: 8,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.border.coreBase,
    backgroundColor: color.background.surface,
  },
  pressed: { opacity: 0.8 },
  title: {
    minHeight: 45,
    fontFamily: font.family.bold,
    fontSize: 18,
    lineHeight: 22.5,
    color: color.text.corefgBase,
  },
  description: {
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 20,
    color: color.text.fgSecondary,
  },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto' },
  count: {
    flexShrink: 1,
    fontFamily: font.family.bold,
    fontSize: 15,
    lineHeight: 20,
    color: color.text.corefgBase,
  },
});
