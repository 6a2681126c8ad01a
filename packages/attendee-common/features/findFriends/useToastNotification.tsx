import { useToast } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { SocialGraphToast, type SocialGraphToastProps } from './SocialGraphToast';

interface ToastNotification extends SocialGraphToastProps {
  /** In milliseconds. */
  duration?: number;
}

export function useToastNotification() {
  const toast = useToast();
  const { width } = useWindowDimensions();
  return {
    /** Takes the place of every toast that is on the screen. */
    showToast({ duration = 5000, ...content }: ToastNotification) {
      toast.closeAll();
      toast.show({
        placement: 'bottom',
        duration,
        containerStyle: { width, paddingHorizontal: 16 },
        render: () => <SocialGraphToast {...content} />,
      });
    },
  };
}
