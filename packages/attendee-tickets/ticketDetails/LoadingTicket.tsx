import { LoadingArea } from 'attendee-common';
import { VStack } from 'pellucine';
import { TicketDetailCardSkeleton } from '../screenFrame/cardFrame/TicketDetailCardSkeleton';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
import { leaveTicket } from '../screenFrame/leaveTicket';
import type { TicketsScreenProps } from '../TicketsRoutes';

interface Props {
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

/** The way back is there from the start: on a bad network it takes a while. */
export const LoadingTicket = ({ navigation }: Props) => (
  <HeaderNavigation navigateTo={() => leaveTicket(navigation)}>
    <VStack px="$4">
      <LoadingArea>
        <TicketDetailCardSkeleton />
      </LoadingArea>
    </VStack>
  </HeaderNavigation>
);
