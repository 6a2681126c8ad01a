import type { OrganizerInfo } from '../organizer/OrganizerInfo';
import { FollowButton } from './FollowButton';
import { useOnFollowToast } from './useOnFollowToast';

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
