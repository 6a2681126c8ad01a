import { Toast, ToastTitle, theme } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { type EventPicture, SquarePicture } from '../images/SquarePicture';
import { useLineLimit } from '../texts/useLineLimit';

interface Props extends EventPicture {
  id: string;
  message: string;
  onViewAll: () => void;
}

/** Says what has become of an event, and leads to all that are saved. */
export function EventBookmarkToast({ id, message, onViewAll, ...picture }: Props) {
  const t = useT();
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
      <View pointerEvents="none" style={styles.message}>
        <SquarePicture {...picture} size={32} />
        <ToastTitle numberOfLines={useLineLimit(1)} ellipsizeMode="tail" style={styles.text}>
          {message}
        </ToastTitle>
      </View>
      <Pressable accessibilityRole="button" hitSlop={13} onPress={onViewAll}>
        <Text numberOfLines={1} style={[styles.text, styles.link]}>
          {t('View All')}
        </Text>
      </Pressable>
    </Toast>
  );
}

const styles = StyleSheet.create({
  toast: {
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    borderRadius: 2,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  text: { fontSize: 15, lineHeight: 18, color: color.text.fgBase },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { fontFamily: theme.config.tokens.fonts.regular, textDecorationLine: 'underline' },
});
