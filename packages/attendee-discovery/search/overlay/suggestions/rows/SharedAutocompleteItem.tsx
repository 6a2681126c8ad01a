/*
 * Picks the row for a suggestion by its type. Events have their own component with richer
 * metadata, while the other four types share `EntityItem`, which shows a title and a subtitle.
 * That subtitle is computed once and used for both the visible text and the accessibility label,
 * so the two can't drift apart.
 */
import { useLineLimit, useT } from 'attendee-common';
import { Pressable, Text, View } from 'react-native';
import { AutocompleteItemType } from './AutocompleteItemType';
import { EventItem, type EventItemProps } from './EventItem';
import { ImageOrIconBox } from './ImageOrIconBox';
import { pressableRow, rowStyles } from './rowStyles';

interface EntityProps {
  type: Exclude<AutocompleteItemType, 'event'>;
  title: string;
  imageUrl?: string | null;
  onPress: () => void;
  /** Subcategories only. */
  parentCategoryName?: string;
  /** Venues only. */
  city?: string;
}

/**
 * The `type` field tells the two shapes apart. Comparing it with `EVENT` narrows the props, so
 * each component receives only the shape it declares.
 */
type Props = EntityProps | ({ type: typeof AutocompleteItemType.EVENT } & EventItemProps);

/** A suggested event, category, organizer, venue or artist. */
export function SharedAutocompleteItem(props: Props) {
  return props.type === AutocompleteItemType.EVENT ? <EventItem {...props} /> : <EntityItem {...props} />;
}

function EntityItem(entity: EntityProps) {
  const { type, title, imageUrl, onPress } = entity;
  // The hook is called unconditionally here and its result passed on, because the helper is a
  // plain function.
  const subtitle = getSubtitleForType(entity, useT());
  const lineLimit = useLineLimit(1);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getAccessibilityLabel(title, subtitle)}
      onPress={onPress}
      style={pressableRow}
    >
      <ImageOrIconBox type={type} imageUrl={imageUrl} />
      <View aria-hidden style={rowStyles.texts}>
        <Text numberOfLines={lineLimit} style={rowStyles.title}>
          {title}
        </Text>
        <Text numberOfLines={lineLimit} style={rowStyles.subtitle}>
          {subtitle}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Builds the parts for all types and then picks one list. `filter` drops a missing or empty detail
 * together with its bullet: a venue in London gives "Venue • London", and one without a city just
 * "Venue".
 */
function getSubtitleForType({ type, parentCategoryName, city }: EntityProps, t: ReturnType<typeof useT>) {
  const parts = {
    category: [t('Category'), parentCategoryName],
    organizer: [t('Organizer')],
    venue: [t('Venue'), city],
    artist: [t('Artist')],
  };
  return parts[type].filter(Boolean).join(' • ');
}

/**
 * A comma between title and subtitle, as in "Jazz, Artist".
 */
const getAccessibilityLabel = (title: string, subtitle: string) => `${title}, ${subtitle}`;
