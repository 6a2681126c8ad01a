import { useToast } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { useMixedLinkTo } from '../../navigation/useMixedLinkTo';
import { FollowOrganizerToast, type FollowOrganizerToastProps } from './FollowOrganizerToast';

interface FollowNotice extends Omit<FollowOrganizerToastProps, 'onReviewPress'> {
  /** In milliseconds. */
  duration?: number;
}

export function useFollowOrganizerToast() {
  const toast = useToast();
  const linkTo = useMixedLinkTo();
  const { width } = useWindowDimensions();
  return {
    showToast({ duration = 5000, ...content }: FollowNotice) {
      toast.show({
        id: 'follow-organizer',
        placement: 'bottom',
        duration,
        containerStyle: { width, paddingHorizontal: 16 },
        render: () => (
          <FollowOrganizerToast {...content} onReviewPress={() => linkTo('/profile/organizers_followed')} />
        ),
      });
    },
  };
}
