/*
 * Draws one avatar and, when there are several users, a count bubble over its left edge. The
 * bubble is sized from the avatar's height, which is known only after layout: it first renders
 * with size zero, then layout stores the height and a second render gives it its real size. A user
 * without an image URL gets only the fallback text.
 */
import { Avatar, AvatarFallbackText, AvatarImage, Text } from 'pellucine';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuideProfile } from '../data/model/Guide';
import { Colors } from '../styles/Colors';
import { fontSize } from '../styles/typography';

interface Props {
  users: readonly GuideProfile[];
  /**
   * A number sets the exact width and height; a name is passed to Avatar as its own size.
   */
  size?: ComponentProps<typeof Avatar>['size'] | number;
  outline?: boolean;
}

/** The first user's avatar, with the number of users when there are several. */
export function AvatarCollection({ users, size = 'sm', outline }: Props) {
  // Filled only when there is a count to show. The margin derived from it moves the avatar
  // sideways and leaves its height alone, so measuring doesn't set off another round.
  const [height, setHeight] = useState(0);
  const [user] = users;
  if (!user) return null;

  const hasCount = users.length > 1;
  // An avatar 40 high gets a bubble of 32 and a left margin of 16. The bubble starts at 0, so its
  // centre falls on the avatar's left edge.
  const diameter = BUBBLE_RATIO * height;
  return (
    <View style={styles.collection}>
      <Avatar
        {...(typeof size === 'number' ? { width: size, height: size } : { size })}
        {...(outline && { borderWidth: '$1', borderColor: '$backgroundLight950' })}
        style={hasCount && { marginLeft: diameter / 2 }}
        onLayout={hasCount ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
      >
        <AvatarFallbackText>{user.displayName}</AvatarFallbackText>
        {user.imageUrl ? <AvatarImage source={{ uri: user.imageUrl }} alt="" /> : null}
      </Avatar>
      {hasCount && (
        <View style={[styles.bubble, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}>
          <Text color={Colors.Text.White} fontSize={fontSize.xs} maxFontSizeMultiplier={1.3}>
            {users.length}
          </Text>
        </View>
      )}
    </View>
  );
}

const BUBBLE_RATIO = 0.8;

const styles = StyleSheet.create({
  collection: { flexDirection: 'row', alignItems: 'center' },
  bubble: {
    position: 'absolute',
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Fill.Dark,
  },
});
