import { Button, ButtonText } from 'pellucine';
import type { ComponentProps } from 'react';
import { useT } from '../../translations/useT';

interface Props extends Omit<ComponentProps<typeof Button>, 'size' | 'variant'> {
  isFollowing: boolean;
  /** For a screen that lists several organizers: a screen reader says it after the label. */
  organizerName?: string;
  /** A label of the screen's own, where translators know the text by another context. */
  label?: string;
}

/** "Follow" or "Following" an organizer, with one look everywhere. Its child, if any, takes the label's place. */
export function FollowOrganizerButton({ isFollowing, organizerName, label, children, ...button }: Props) {
  const t = useT();
  const text = label ?? (isFollowing ? t('Following') : t('Follow'));
  return (
    <Button
      size="sm"
      variant={isFollowing ? 'outline' : 'solid'}
      accessibilityLabel={organizerName ? `${text}, ${organizerName}` : text}
      {...button}
    >
      {children || (
        <ButtonText fontSize={13.5} lineHeight={18}>
          {text}
        </ButtonText>
      )}
    </Button>
  );
}
