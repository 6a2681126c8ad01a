/*
 * Shows a button that opens a popover menu and runs the action of the item that is pressed. The
 * parent supplies the items and both kinds of icon, while the component itself holds just the
 * index of the row under the finger. Opening the menu clears that index, press-in sets it and
 * press-out clears it again.
 */
import { useT } from 'attendee-common';
import { Menu, MenuItem, MenuItemLabel, Pressable } from 'pellucine';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';
import { colors } from '../../../styles/themeTokens';
import { fontSize } from '../../../styles/typography';
import { trackEvent } from '../../../telemetry/analytics';

interface Props {
  /**
   * The name is label, text value and React key in one, so two items of a menu must not share a
   * name.
   */
  items: readonly { name: string; icon: ReactNode; action: () => void }[];
  menuIcon: ReactNode;
  /** The analytics action that each press of the menu's button sends. */
  eventTrackerMsg?: string;
}

export function MenuPopover({ items, menuIcon, eventTrackerMsg }: Props) {
  const t = useT();
  // One index is enough for the whole list, as a new press replaces the former one. The reset on
  // opening drops a highlight whose press-out never arrived.
  const [pressedIndex, setPressedIndex] = useState(NONE);

  return (
    <Menu
      testID="jubrel_menu_popover"
      placement="bottom"
      offset={-Spacing.sm}
      style={styles.menu}
      onOpen={() => setPressedIndex(NONE)}
      trigger={({ onPress, ...trigger }) => (
        <Pressable
          {...trigger}
          testID="menu_popover_icon"
          accessibilityRole="button"
          accessibilityLabel={t('Menu open button', {
            _comment: 'For accessibility purposes: the label of the button that opens the menu',
          })}
          p={Spacing.lg}
          onPress={() => {
            // The trigger's own onPress was taken out of the spread props so that tracking can run
            // before it. Without a message the menu still opens, but nothing is sent.
            if (eventTrackerMsg) trackEvent({ action: eventTrackerMsg });
            onPress();
          }}
        >
          {menuIcon}
        </Pressable>
      )}
    >
      {items.map(({ name, icon, action }, index) => (
        <MenuItem
          key={name}
          accessible
          accessibilityRole="button"
          textValue={name}
          borderBottomWidth={index === 0 ? '$1' : '$0'}
          style={[
            styles.item,
            index === 0 ? styles.first : index === items.length - 1 && styles.last,
            index === pressedIndex && styles.pressed,
          ]}
          onPressIn={() => setPressedIndex(index)}
          onPressOut={() => setPressedIndex(NONE)}
          onPress={() => action()}
        >
          <MenuItemLabel fontSize={fontSize.md} color={colors.textLight50}>
            {name}
          </MenuItemLabel>
          {icon}
        </MenuItem>
      ))}
    </Menu>
  );
}

/**
 * No row has this index, so comparing against it highlights nothing.
 */
const NONE = -1;
/**
 * Shared by the menu and its outer rows, so that a pressed row's background follows the menu's
 * rounded corners.
 */
const RADIUS = Sizes.radius.md;

const styles = StyleSheet.create({
  menu: {
    minWidth: 200,
    marginRight: Spacing.lg,
    paddingVertical: 0,
    borderRadius: RADIUS,
    backgroundColor: Colors.Background.Raised,
  },
  item: {
    justifyContent: 'space-between',
    borderBottomColor: Colors.Border.Strong,
    backgroundColor: 'transparent',
  },
  first: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  pressed: { backgroundColor: Colors.Background.Sunken },
});
