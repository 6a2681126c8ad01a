/*
 * Joins the follow button to a toast at the bottom: the button reports a result, and the toast
 * shows it with the organizer's name and picture for 5000 ms.
 */
import { useBottomToast } from 'attendee-common';
import type { OrganizerInfo } from '../organizer/OrganizerInfo';
import { FollowButton } from './FollowButton';
import { OnFollowToast, type OnFollowToastProps } from './OnFollowToast';

interface Props {
  organizer: Pick<OrganizerInfo, 'id' | 'name' | 'imageUrl' | 'isVerified'>;
  category: string;
}

export function FollowButtonWithToast({ organizer, category }: Props) {
  const { id, name, imageUrl, isVerified } = organizer;
  const { showToast } = useOnFollowToast();
  return (
    <FollowButton
      organizerId={id}
      organizerName={name}
      category={category}
      showOnFollowToast={type => showToast({ name, imageUrl, isVerified, type, duration: 5000 })}
    />
  );
}

interface FollowNotice extends OnFollowToastProps {
  /** In milliseconds. */
  duration: number;
}

function useOnFollowToast() {
  const toast = useBottomToast();
  return {
    // The duration is for the toast host alone; what remains are the props of `OnFollowToast`,
    // kept by `render` as they were at the time of the press's outcome.
    showToast({ duration, ...content }: FollowNotice) {
      toast.show({ keepOthers: true, inset: 0, duration, render: () => <OnFollowToast {...content} /> });
    },
  };
}
