/*
 * Lets a screen show the follow notice as a bottom toast, whose review button leads to the list of
 * followed organizers.
 */
import { useBottomToast } from '../../components/bottomToast/useBottomToast';
import { useMixedLinkTo } from '../../navigation/useMixedLinkTo';
import { FollowOrganizerToast, type FollowOrganizerToastProps } from './FollowOrganizerToast';

/**
 * `onReviewPress` is left out because the hook supplies it.
 */
interface FollowNotice extends Omit<FollowOrganizerToastProps, 'onReviewPress'> {
  /** In milliseconds. */
  duration?: number;
}

export function useFollowOrganizerToast() {
  const toast = useBottomToast();
  const linkTo = useMixedLinkTo();
  return {
    showToast({ duration, ...content }: FollowNotice) {
      // `duration` is taken out of the notice for the toast itself; only a 'followed' notice is
      // announced as having a control.
      toast.show({
        id: 'follow-organizer',
        hasControl: content.type === 'followed',
        keepOthers: true,
        duration,
        render: () => (
          <FollowOrganizerToast {...content} onReviewPress={() => linkTo('/profile/organizers_followed')} />
        ),
      });
    },
  };
}
