/*
 * Draws the toast that follows a change of the saved events: a square picture beside a short
 * message, and a "View All" button pushed to the end of the row. The toast is grouped as one
 * accessible element that is read out as the message, so the way to the list is offered twice: as
 * the button for touch, and as the custom action `viewAll` for screen readers. Both end in
 * `onViewAll`.
 */
import { Toast, ToastTitle, theme } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { type EventPicture, SquarePicture } from '../images/SquarePicture';
import { useLineLimit } from '../texts/useLineLimit';
import { LONG_WORD_WIDTH, useWrappingTexts } from '../texts/useWrappingTexts';

interface Props extends EventPicture {
  id: string;
  message: string;
  onViewAll: () => void;
}

/** Says what has become of an event, and leads to all that are saved. */
export function EventBookmarkToast({ id, message, onViewAll, ...picture }: Props) {
  const t = useT();
  // The second argument is the room that the picture and the gap take from the text: 32 + 8 = 40.
  const wrapping = useWrappingTexts(LONG_WORD_WIDTH, PICTURE_SIZE + GAP);
  return (
    <Toast
      nativeID={`favorite-toast-${id}`}
      action="success"
      variant="solid"
      pointerEvents="box-none"
      accessible
      accessibilityRole="alert"
      accessibilityLabel={message}
      accessibilityActions={[{ name: 'viewAll', label: t('View All') }]}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'viewAll' && onViewAll()}
      style={styles.toast}
    >
      <View pointerEvents="none" style={[styles.message, wrapping]}>
        <SquarePicture {...picture} size={PICTURE_SIZE} />
        <ToastTitle numberOfLines={useLineLimit(1)} ellipsizeMode="tail" style={styles.text}>
          {message}
        </ToastTitle>
      </View>
      <Pressable accessibilityRole="button" hitSlop={13} onPress={onViewAll} style={styles.end}>
        <Text numberOfLines={1} style={[styles.text, styles.link]}>
          {t('View All')}
        </Text>
      </Pressable>
    </Toast>
  );
}

/**
 * Sizes the picture and also goes into the width given to `useWrappingTexts`, so a change here
 * keeps both in step.
 */
const PICTURE_SIZE = 32;
const GAP = 8;

const styles = StyleSheet.create({
  toast: {
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: GAP,
    minHeight: 56,
    borderRadius: 2,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  text: { fontSize: 15, lineHeight: 18, color: color.text.fgBase },
  message: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  end: { marginLeft: 'auto' },
  link: { fontFamily: theme.config.tokens.fonts.regular, textDecorationLine: 'underline' },
});
