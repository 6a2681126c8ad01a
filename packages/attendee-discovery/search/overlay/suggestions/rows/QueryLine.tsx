/*
 * Draws the inside of a query row and returns it as a fragment, without a container. The caller
 * therefore has to supply the horizontal row, as both users of `pressableRow` do. The query may
 * take two lines where line limits apply, and the icon is hidden from screen readers because it
 * only decorates.
 */
import { useLineLimit } from 'attendee-common';
import { type IconComponent, PellucineIcon } from 'pellucine';
import { Text, View } from 'react-native';
import { renderHighlightedText } from '../../../../location/placeNames/renderHighlightedText';
import { rowStyles } from './rowStyles';

interface Props {
  icon: IconComponent;
  query: string;
  searchInput: string;
}

/** The icon and text of a row that searches for a text. */
export function QueryLine({ icon, query, searchInput }: Props) {
  const lineLimit = useLineLimit(2);
  return (
    <>
      <View style={rowStyles.box}>
        <PellucineIcon as={icon} size="md" aria-hidden />
      </View>
      <Text numberOfLines={lineLimit} style={rowStyles.texts}>
        {renderHighlightedText(query, searchInput)}
      </Text>
    </>
  );
}
