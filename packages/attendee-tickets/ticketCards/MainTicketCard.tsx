/*
 * Draws an event with a picture across the card's full width. Date, badge, title, place and
 * picture lie in `SpokenContent`, which stands for them all with the label of the touchable around
 * the card. Below them comes either the invitation to share contacts or the friends who attend,
 * never both.
 */
import { ContactsPermissionsSheet, SeeIfFriendsAreGoing, useT } from 'attendee-common';
import { Image, Text } from 'pellucine';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ClientOrder } from '../data/orders/ClientOrder';
import type { OrderType } from '../data/orders/orderTypes';
import { getEventLocation } from '../formatting/eventLocation';
import { CardContainer } from '../screenFrame/cardFrame/CardContainer';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { FriendsAttending } from './FriendsAttending';
import { InfoBadge } from './InfoBadge';
import { SpokenContent } from './NavigateAction';
import { OrderDateHeader } from './OrderDateHeader';
import { useSocialGraphIntro } from './useSocialGraphIntro';

/** The large card, for the next event. */
export function MainTicketCard({ order, orderType }: { order: ClientOrder; orderType: OrderType }) {
  const t = useT();
  // True only when `hasContacts` is exactly false. With any other value, such as undefined, the
  // card turns to `FriendsAttending`, which draws nothing without friends, so the invitation
  // doesn't appear before the answer is known. `useSpokenLabel` asks the same hook, which keeps
  // the label in step with the card.
  const { shouldShowSocialGraphIntro } = useSocialGraphIntro();
  const { event } = order;
  return (
    <CardContainer>
      <SpokenContent style={styles.content}>
        <OrderDateHeader event={event} />
        {event.shouldShowOrderForm && <InfoBadge />}
        <Text size="2xl" fontFamily="$medium">
          {event.title}
        </Text>
        <Text color="$fgLightMuted">{getEventLocation(event, t)}</Text>
        {event.logoUrl && (
          <Image
            source={{ uri: event.logoUrl }}
            accessible={false}
            style={styles.picture}
            resizeMode="cover"
          />
        )}
      </SpokenContent>
      {shouldShowSocialGraphIntro ? (
        <SocialGraphIntroduction />
      ) : (
        <FriendsAttending orderType={orderType} marginTop={-4} />
      )}
    </CardContainer>
  );
}

/** Invites the user to find friends by sharing contacts. */
function SocialGraphIntroduction() {
  // The empty list reports it once per mount, not on each render.
  useEffect(() => trackEvent({ action: HEAP_EVENTS.SEE_IF_FRIENDS_ARE_GOING_SHOWN }), []);
  return (
    <>
      <SeeIfFriendsAreGoing />
      <ContactsPermissionsSheet />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, marginBottom: 12 },
  // The colour shows while there is no network for the picture.
  picture: { width: '100%', height: 168, marginTop: 4, borderRadius: 10, backgroundColor: '#eceae3' },
});
