import { timeLimits, useOverdue } from 'attendee-common';
import { useState } from 'react';
import { useEnvironment } from '../data/session/TicketsConfigProvider';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { leaveTicket } from '../screenFrame/leaveTicket';
import { useCloseWithAccount } from '../screenFrame/useCloseWithAccount';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { LoadingTicket } from './LoadingTicket';
import { OrderTickets } from './OrderTickets';
import { useAnsweredQuestions } from './questions/useAnsweredQuestions';
import { LoggedOutWebViewTicket } from './signedTicket/LoggedOutWebViewTicket';
import { signedTicketAddress } from './signedTicket/signedTicketAddress';
import { useTicketDetailsTelemetry } from './useTicketDetailsTelemetry';
import { useTicketOrder } from './useTicketOrder';

interface Props {
  order_id: string;
  /** The order still lacks answers to questions of its organizer. */
  needsAdditionalInfo: boolean;
  /** The signature of a link that opens the tickets without a sign-in. */
  sig?: string;
  loggedIn: boolean;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

export function TicketDetailsScreen({ order_id, needsAdditionalInfo, sig, loggedIn, navigation }: Props) {
  const { environment } = useEnvironment();
  const ticket = useTicketOrder(order_id, loggedIn);
  const questions = useAnsweredQuestions({
    orderId: order_id,
    order: ticket.order,
    needsAnswers: needsAdditionalInfo,
  });
  const signedLink = signedTicketAddress({ environment, orderId: order_id, sig });
  // The web page needs nothing of the platform, which may take long to fail.
  const isOverdue = useOverdue(timeLimits.request);
  const isLoading = ticket.loading && !(signedLink && isOverdue);
  // A refresh that failed takes no ticket away.
  const showsWebPage = !isLoading && !ticket.order && signedLink !== undefined;
  useTicketDetailsTelemetry(order_id, ticket, showsWebPage);
  // Tickets of another account stay until their owner has signed in. The platform says so, or else their web page.
  const [isOfAnother, setIsOfAnother] = useState(false);
  const isOwn = ticket.order !== undefined || !(ticket.isRefused || isOfAnother);
  useCloseWithAccount(navigation, loggedIn && isOwn);

  if (isLoading || questions.isLoading) return <LoadingTicket />;
  if (ticket.order) {
    return (
      <OrderTickets
        orderId={order_id}
        order={ticket.order}
        isFree={ticket.isFree}
        refreshedAt={ticket.refreshedAt}
        refresh={ticket.refresh}
        needsAdditionalInfo={needsAdditionalInfo && !questions.hasAnswered}
        onAnswered={questions.rememberAnswers}
        navigation={navigation}
      />
    );
  }
  if (signedLink) {
    return (
      <LoggedOutWebViewTicket
        url={signedLink}
        orderId={order_id}
        navigation={navigation}
        onOtherAccount={() => setIsOfAnother(true)}
      />
    );
  }
  return <ErrorScreen navigation={{ goBack: () => leaveTicket(navigation) }} showHeader centerContent />;
}
