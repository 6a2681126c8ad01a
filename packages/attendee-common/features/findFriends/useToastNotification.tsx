import { useBottomToast } from '../../components/bottomToast/useBottomToast';
import { SocialGraphToast, type SocialGraphToastProps } from './SocialGraphToast';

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
