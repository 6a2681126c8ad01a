/*
 * Fills the shared `Tickets` component with what upcoming orders need and passes on the callback
 * that feeds the offline banner. The row depends on its index: the first order gets the main card,
 * later ones the condensed card. `isDrawn` isn't given, so its default of true applies and this
 * list is drawn from the start.
 */
import { useContactSyncToast, useT } from 'attendee-common';
import { Heading } from 'pellucine';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { OrderType } from '../data/orders/orderTypes';
import { EmptyState } from '../images/EmptyState';
import { MetricsTraceLabel } from '../telemetry/devTracker';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { CondensedTicketCard } from '../ticketCards/CondensedTicketCard';
import { MainTicketCard } from '../ticketCards/MainTicketCard';
import { NoTicketsCard } from '../ticketCards/NoTicketsCard';
import { TicketCardAction } from '../ticketCards/TicketCardAction';
import { TicketListSkeleton } from '../ticketCards/TicketListSkeleton';
import type { ShownTickets } from './OfflineBanner';
import { Tickets } from './Tickets';

interface Props {
  route: object;
  /**
   * Should stay the same function between renders: the effect in `Tickets` that calls it depends
   * on it, so a new function causes another report.
   */
  offlineCallback: (shown: ShownTickets) => void;
}

export function UpcomingTickets({ route, offlineCallback }: Props) {
  const t = useT();
  // Called here and not in `Tickets`, so that the past list, mounted at the same time, doesn't run
  // it as well.
  useContactSyncToast();
  return (
    <Tickets
      orderType={OrderType.UPCOMING}
      metricsLabel={MetricsTraceLabel.MY_TICKETS}
      screenName={HEAP_SCREENS.MY_TICKETS}
      route={route}
      card={upcomingCard}
      skeleton={<TicketListSkeleton />}
      noTickets={
        <NoTicketsCard
          text={t("Your schedule's pretty open")}
          image={EmptyState}
          imageWidth={350}
          imageHeight={350}
        />
      }
      offlineCallback={offlineCallback}
    />
  );
}

/** The next event has the large card. */
const upcomingCard = (order: ClientOrder, index: number) =>
  index === 0 ? (
    <TicketCardAction order={order} includeSocialGraphIntroA11yLabel>
      <MainTicketCard order={order} orderType={OrderType.UPCOMING} />
    </TicketCardAction>
  ) : (
    <>
      {index === 1 && <ComingUp />}
      <TicketCardAction order={order}>
        <CondensedTicketCard order={order} orderType={OrderType.UPCOMING} />
      </TicketCardAction>
    </>
  );

/**
 * Drawn inside the row at index 1, above that order's card, and not as a list item of its own. A
 * single order therefore has no heading, and the indexes of the rows stay those of the orders.
 */
function ComingUp() {
  const t = useT();
  return (
    <Heading size="lg" py="$3">
      {t('Coming up')}
    </Heading>
  );
}
