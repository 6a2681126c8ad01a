/*
 * Draws the toast that names the new location, with a pin beside the message. To screen readers it
 * is a single element labelled with the message, so icon and text aren't visited separately.
 */
import { color, useLineLimit } from 'attendee-common';
import { icons, PellucineIcon, Toast, ToastTitle } from 'pellucine';
import { StyleSheet, View } from 'react-native';

export function LocationToast({ id, message }: { id: string; message: string }) {
  return (
    <Toast
      nativeID={`location-toast-${id}`}
      action="success"
      variant="solid"
      mx={0}
      accessible
      accessibilityLabel={message}
      style={styles.toast}
    >
      <View style={styles.icon}>
        <PellucineIcon as={icons.custom.MapPinDot} size="md" aria-hidden />
      </View>
      <ToastTitle numberOfLines={useLineLimit(1)} ellipsizeMode="tail" style={styles.message}>
        {message}
      </ToastTitle>
    </Toast>
  );
}

/**
 * The height is only a minimum, which leaves room for larger type, and the message takes the width
 * that the icon leaves.
 */
const styles = StyleSheet.create({
  toast: { minHeight: 48, alignItems: 'center', gap: 8, paddingVertical: 8, borderRadius: 2 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  message: { flex: 1, marginRight: 20, fontSize: 13.5, lineHeight: 18, color: color.text.fgBase },
});
