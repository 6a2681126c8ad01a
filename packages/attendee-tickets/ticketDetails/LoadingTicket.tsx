import { LoadingArea } from 'attendee-common';
import { VStack } from 'pellucine';
import { TicketDetailCardSkeleton } from '../screenFrame/cardFrame/TicketDetailCardSkeleton';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
import { useStepBack } from '../screenFrame/useStepBack';

/** The way back is there from the start: on a bad network the order takes a while. */
export const LoadingTicket = () => (
  <HeaderNavigation navigateTo={useStepBack()}>
    <VStack px="$4">
      <LoadingArea>
        <TicketDetailCardSkeleton />
      </LoadingArea>
    </VStack>
  </HeaderNavigation>
);
