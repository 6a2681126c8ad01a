/*
 * Renders the header of the immersive guide view: back button, thumbnail, the guide's name above a
 * link to its owner, and a menu to save or share. It holds no state: isFollowed decides how the
 * save entry looks, and presses go to the parent's callbacks. The header measures itself and
 * reports its height upwards.
 */
import { useT } from 'attendee-common';
import { HStack, Icon, type IconComponent, icons, PellucineIcon, Pressable, Text } from 'pellucine';
import { Image, Platform, StyleSheet, View } from 'react-native';
import type { GuideProfile } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';
import { colors, fonts } from '../../../styles/themeTokens';
import { fontSize, lineHeight } from '../../../styles/typography';
import { HEAP_EVENTS } from '../../../telemetry/heapEvents';
import { guideLabels } from '../../guideLabels';
import { heartIcon, MIN_TOUCH_TARGET } from '../../IconButton';
import { GuideImmersiveViewTestId } from '../GuideImmersiveViewTestId';
import { BackButton } from './BackButton';
import { MenuPopover } from './MenuPopover';

interface Props {
  name: string;
  owner: GuideProfile;
  /**
   * Switches both text and icon of the first menu entry. onSaveGuide is called without arguments
   * either way, so the parent has to know whether to save or unsave.
   */
  isFollowed: boolean;
  coverImageUrl: string;
  onBack: () => void;
  onOpenProfile: () => void;
  onSaveGuide: () => void;
  onShareGuide: () => void;
  /**
   * Called after the first layout and again when the layout changes, for instance with a larger
   * system font, so it may run more than once.
   */
  setHeaderHeight: (height: number) => void;
}

export function GuideHeader({
  name,
  owner,
  isFollowed,
  coverImageUrl,
  onBack,
  onOpenProfile,
  onSaveGuide,
  onShareGuide,
  setHeaderHeight,
}: Props) {
  const t = useT();
  const testIds = GuideImmersiveViewTestId.Jubrel;
  const text = {
    color: Colors.Text.White,
    fontSize: fontSize.sm,
    lineHeight: lineHeight.sm,
    isTruncated: true,
  };
  // Rebuilt on each render, so that the save entry follows isFollowed. The test ids sit on the
  // icons, not on the menu rows.
  const menuItems = [
    {
      name: isFollowed
        ? t('Unsave Jubrel', { _comment: "Removes the guide from the user's saved guides" })
        : t('Save Jubrel', { _comment: "Adds the guide to the user's saved guides" }),
      icon: <ItemIcon icon={heartIcon(isFollowed)} testID={testIds.Save} />,
      action: onSaveGuide,
    },
    {
      name: t('Share Jubrel', { _context: 'Lets the user share the guide' }),
      icon: <ItemIcon icon={icons.custom.ActionShare} testID={testIds.Share} />,
      action: onShareGuide,
    },
  ];

  // The middle row has flex 1 and takes the width that the back button and the menu leave, so a
  // long name cannot push the menu off the screen.
  return (
    <HStack
      alignItems="center"
      justifyContent="space-between"
      backgroundColor={colors.backgroundDark900}
      onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
    >
      <BackButton icon={icons.ChevronLeft} color={colors.textLight50} onBack={onBack} />
      <HStack flex={1} alignItems="center" space="md">
        <Image
          testID={testIds.Thumbnail}
          accessible
          accessibilityRole="image"
          accessibilityLabel={guideLabels.cover(t)}
          source={{ uri: coverImageUrl }}
          resizeMode="cover"
          style={styles.thumbnail}
        />
        <View style={styles.names}>
          <Text {...text} testID={testIds.Name} accessibilityRole="text" fontFamily={fonts.medium}>
            {name}
          </Text>
          <Pressable
            testID={testIds.Owner}
            accessibilityRole="link"
            accessibilityLabel={`${owner.displayName}, Jubrel author link`}
            style={styles.owner}
            onPress={onOpenProfile}
          >
            <Text {...text} underline>
              {owner.displayName}
            </Text>
          </Pressable>
        </View>
      </HStack>
      <MenuPopover
        items={menuItems}
        eventTrackerMsg={HEAP_EVENTS.IMMERSIVE_EVENT_MENU_CLICK}
        menuIcon={
          <Icon
            as={Platform.OS === 'ios' ? icons.EllipsisIcon : icons.EllipsisVertical}
            testID={testIds.OverflowMenu}
            accessibilityRole="menu"
            size={20}
            color={colors.textLight50}
          />
        }
      />
    </HStack>
  );
}

/**
 * Gives the menu's icons one size and color.
 */
function ItemIcon({ icon, testID }: { icon: IconComponent; testID: string }) {
  return <PellucineIcon as={icon} testID={testID} size={24} color={colors.textLight50} />;
}

/** The link's touch target extends over the name above it and the padding below, to keep the header compact. */
const OWNER_OVERLAP = (MIN_TOUCH_TARGET - lineHeight.sm) / 2;

/**
 * The owner link is at least MIN_TOUCH_TARGET high, and its negative margins take the surplus back
 * out of the layout. Were the target 44 and the line height 20, the overlap would be 12 on each
 * side, and the link would take up just 44 - 24 = 20. With alignSelf the link is only as wide as
 * its text, so presses beside it do not open the profile; maxWidth keeps a long name inside the
 * column.
 */
const styles = StyleSheet.create({
  thumbnail: { width: 32, height: 32, borderRadius: Sizes.radius.xs },
  names: { flex: 1, paddingVertical: Spacing.md },
  owner: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: MIN_TOUCH_TARGET,
    marginVertical: -OWNER_OVERLAP,
  },
});
