import { Toast, ToastDescription } from 'pellucine';
import { Image, StyleSheet } from 'react-native';

interface Props {
  id: string;
  message: string;
  imageUrl?: string;
  /** The space between the toast's sides and its content. */
  paddingHorizontal?: number;
}

/** Says in one sentence what has happened, beside a picture of what it happened to. */
export function StatusToast({ id, message, imageUrl, paddingHorizontal = 16 }: Props) {
  return (
    <Toast
      nativeID={`toast-${id}`}
      action="success"
      variant="solid"
      alignItems="center"
      gap="$2"
      style={[styles.toast, { paddingHorizontal }]}
    >
      {imageUrl ? <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.image} /> : null}
      <ToastDescription fontFamily="$regular" fontSize={13.5} lineHeight={18} color="$bgLightInverseBase">
        {message}
      </ToastDescription>
    </Toast>
  );
}

const styles = StyleSheet.create({
  toast: { minHeight: 56, borderRadius: 4, paddingVertical: 8 },
  image: { width: 32, height: 32, borderRadius: 8 },
});
