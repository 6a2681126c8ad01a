/*
 * Gives components a `showToast` function that puts a message into the app's bottom toast. It
 * splits its argument: `duration` goes to `useBottomToast`, which is left to deal with a missing
 * one, and the rest becomes the props of the toast drawn here.
 */
import { Icon, type IconComponent, Toast, ToastTitle } from 'pellucine';
import { useBottomToast } from '../../components/bottomToast/useBottomToast';
import { color } from '../../palette/color';

interface SocialGraphToastProps {
  message: string;
  icon?: IconComponent;
  showIcon?: boolean;
}

interface ToastNotification extends SocialGraphToastProps {
  /** In milliseconds. */
  duration?: number;
}

export function useToastNotification() {
  const toast = useBottomToast();
  return {
    /** Takes the place of every toast that is on the screen. */
    showToast({ duration, ...content }: ToastNotification) {
      toast.show({ duration, render: () => <SocialGraphToast {...content} /> });
    },
  };
}

/**
 * Draws the icon only if there is one and `showIcon` is set.
 */
function SocialGraphToast({ message, icon, showIcon = false }: SocialGraphToastProps) {
  return (
    <Toast bg="$white" alignItems="center" gap="$3" mx={0}>
      {showIcon && icon && <Icon as={icon} size="sm" color={color.text.fgBase} stroke="transparent" />}
      <ToastTitle flex={1} fontFamily="$regular" color={color.text.fgBase}>
        {message}
      </ToastTitle>
    </Toast>
  );
}
