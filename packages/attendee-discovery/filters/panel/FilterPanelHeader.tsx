/*
 * Draws the filter panel's top bar: a title that takes up the spare width and a close button
 * beside it. It keeps no state; the parent decides the title's wording, whether the bar looks
 * raised and what closing does. Screen readers hear the same label for both titles.
 */
import { color, PageTitle, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '../controls/HeaderButton';

interface Props {
  mentionsSort: boolean;
  /** The list is scrolled away from its top. */
  isRaised: boolean;
  onClose: () => void;
}

export function FilterPanelHeader({ mentionsSort, isRaised, onClose }: Props) {
  const t = useT();
  return (
    <View style={[styles.header, isRaised && styles.raised]}>
      <PageTitle
        flex={1}
        accessibilityLabel={t('Current screen: Filters page', { _context: 'Filters header title' })}
        testID="header-title"
      >
        {mentionsSort
          ? t('Sort and Filter', { _context: 'Sort and Filters title' })
          : t('Filter', { _context: 'Filters title' })}
      </PageTitle>
      <HeaderButton
        icon={icons.custom.ActionClose}
        iconSize={24}
        accessibilityLabel={t('Close', { _context: 'Close filters button' })}
        accessibilityHint={t('Closes the current screen without saving', {
          _context: 'Close filters button hint',
        })}
        testID="close-button"
        onPress={onClose}
      />
    </View>
  );
}

/**
 * The bottom border is there from the start, only transparent, so raising the bar recolours it and
 * adds a shadow without shifting the layout. The zIndex lets that shadow fall over the content
 * below.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
    backgroundColor: color.background.bgBase,
  },
  raised: { borderBottomColor: color.border.coreBase, boxShadow: `0 4px 4px ${color.shadow.elevation7}` },
});
