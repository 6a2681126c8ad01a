/*
 * Shows a close icon that goes back one screen when pressed. A handler passed in replaces going
 * back, so it must leave the screen itself if that is wanted.
 */
import { useNavigation } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { icons, PellucineIcon, Pressable } from 'pellucine';

export function NavigationCloseButton({ onPress }: { onPress?: () => void }) {
  const t = useT();
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Close')}
      w={44}
      h={44}
      alignItems="center"
      justifyContent="center"
      hitSlop={12}
      onPress={onPress ?? (() => navigation.goBack())}
    >
      <PellucineIcon as={icons.custom.ActionClose} size="lg" aria-hidden />
    </Pressable>
  );
}
