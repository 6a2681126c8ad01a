/*
 * Shows a button that records the press and then opens the contact route with the organizer's id
 * in the query.
 */
import { useLineLimit, useMixedLinkTo, useT, withQuery } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { EXTERNAL_ROUTES } from '../../Routes';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';

export function ContactOrganizerButton({ organizerId }: { organizerId: string }) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const lineLimit = useLineLimit(1);

  function contact() {
    trackEvent({ action: HEAP_EVENTS.CONTACT_ORGANIZER_CLICK, params: { organizerId } });
    linkTo(withQuery(`/${EXTERNAL_ROUTES.contactOrganizer}`, { id: organizerId }));
  }

  // maxWidth on the button and flexShrink on its text let a long translation end in an ellipsis
  // instead of pushing the button past the edge.
  return (
    <Button variant="outline" alignSelf="flex-start" gap="$2" maxWidth="100%" onPress={contact}>
      <ButtonIcon as={icons.custom.CommunicationMail} color="$black" />
      <ButtonText flexShrink={1} numberOfLines={lineLimit} ellipsizeMode="tail">
        {t('Contact the organizer')}
      </ButtonText>
    </Button>
  );
}
