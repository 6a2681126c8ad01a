/*
 * Draws the title, the optional subtitle and the optional "View all" button of a feed section. It
 * keeps no state: the texts, the size of the title and the press handler all come from the caller,
 * and whatever is absent takes no place in the row.
 */
import { color, font, useLineLimit, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FeedEntryType, type HeaderType } from '../list/FeedEntryType';

interface Props {
  title?: string;
  subtitle?: string;
  /** Without it there is no "View all" button. */
  onActionPress?: () => void;
  headerType?: HeaderType;
}

/**
 * The default of an empty title also keeps the labels that contain it from showing "undefined".
 */
export function FeedSectionHeader({ title = '', subtitle, onActionPress, headerType }: Props) {
  const t = useT();
  const titleLines = useLineLimit(2);
  // The texts are chosen with a ternary because `title && ...` would yield the empty string
  // itself, and React Native allows no bare string inside a `View`. The text column takes the
  // width that the button leaves, so a long title wraps instead of pushing the button out.
  return (
    <View testID="section-header" style={styles.row}>
      <View testID="section-header-title" style={styles.texts}>
        {title ? (
          <Text
            testID="section-title"
            accessibilityRole="header"
            accessibilityLabel={t('Current section: {title}', { title })}
            numberOfLines={titleLines}
            style={[styles.title, getHeaderStyleForType(headerType)]}
          >
            {t('{title}', { title, _context: 'Section title' })}
          </Text>
        ) : null}
        {subtitle ? (
          <Text
            testID="section-subtitle"
            accessibilityLabel={t('Current section subtitle: {subtitle}', { subtitle })}
            style={styles.subtitle}
          >
            {subtitle}
          </Text>
        ) : null}
      </View>
      {onActionPress && (
        <Pressable
          testID="section-view-all"
          accessibilityRole="button"
          accessibilityLabel={t('View all events in {title}', { title })}
          onPress={onActionPress}
          style={styles.viewAll}
        >
          <Text testID="view-all-text" style={styles.viewAllText}>
            {t('View all', { _context: 'View all events for a section' })}
          </Text>
          <PellucineIcon
            testID="chevron-right-icon"
            as={icons.custom.ArrowChevronRight}
            size={20}
            color={color.text.corefgBase}
          />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Only `MediumHeader` gets the small title of 15. Any other type, or none, gets 18.
 */
const getHeaderStyleForType = (type?: HeaderType) =>
  type === FeedEntryType.MediumHeader ? styles.headerMediumTitle : styles.headerTitle;

/**
 * The button is 44 high, but its margins of -11 let it count as 22 in the row, just under the
 * title's line height of 22.5. So it doesn't make the header taller, and it stays within the row's
 * vertical padding of 12.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  // The bold family is the typeface's weight 500.
  title: { fontFamily: font.family.bold, lineHeight: 22.5, color: color.text.corefgBase },
  headerTitle: { fontSize: 18 },
  headerMediumTitle: { fontSize: 15 },
  subtitle: {
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 19.99,
    color: color.text.fgSecondary,
  },
  // The touch area reaches into the row's padding, so that the text lines up with the title.
  viewAll: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginVertical: -11,
    marginRight: -4,
  },
  viewAllText: { fontFamily: font.family.bold, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
});
