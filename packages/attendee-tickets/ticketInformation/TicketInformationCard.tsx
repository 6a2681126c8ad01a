/*
 * Shows one ticket of an order as a card: its number and holder, its type and email, its delivery
 * and any answers to the organizer. The card keeps no state; the parts below each pick what they
 * need from the same props.
 */
import { useLineLimit, useT, useWrappingTexts } from 'attendee-common';
import { HStack, Text, VStack } from 'pellucine';
import type { ClientAnswer } from '../data/orders/ClientOrder';
import { CardContainer } from '../screenFrame/cardFrame/CardContainer';
import { OrganizerQuestionAnswers } from './OrganizerQuestionAnswers';

interface Props {
  /** The ticket's place among those that still count, from 1. */
  ticketNumber: number;
  /**
   * The length of the list that `ticketNumber` counts in, so the number can't exceed it.
   */
  totalTickets: number;
  /**
   * May be missing; the header then keeps an empty line for it.
   */
  attendeeName?: string;
  ticketType: string;
  email?: string;
  /**
   * The caller passes an empty string where the method isn't known, and the title is shown all the
   * same.
   */
  deliveryMethod: string;
  /**
   * An empty list leaves the panel and its link out.
   */
  answers: readonly ClientAnswer[];
}

/**
 * `answers` is split off because only the last part uses it; the rest is spread to the others.
 */
export function TicketInformationCard({ answers, ...ticket }: Props) {
  return (
    <CardContainer hasBottomDetail={false}>
      <VStack space="lg">
        <TicketHeader {...ticket} />
        <TicketDetails {...ticket} />
        <DeliveryMethod {...ticket} />
        {answers.length > 0 && <OrganizerQuestionAnswers answers={answers} />}
      </VStack>
    </CardContainer>
  );
}

function TicketHeader({
  ticketNumber,
  totalTickets,
  attendeeName,
}: Pick<Props, 'ticketNumber' | 'totalTickets' | 'attendeeName'>) {
  const t = useT();
  return (
    <VStack>
      <Text fontFamily="$light">
        {t('Ticket {ticketNumber}/{totalTickets}', {
          ticketNumber,
          totalTickets,
          _context: 'It indicates the number of the ticket and the total number of tickets',
        })}
      </Text>
      <Text size="lg" fontFamily="$medium">
        {attendeeName}
      </Text>
    </VStack>
  );
}

/** Side by side as long as the type leaves room for whole words. */
function TicketDetails({ ticketType, email }: Pick<Props, 'ticketType' | 'email'>) {
  const t = useT();
  // Both columns share one style, and the row may wrap, so the email can move below the ticket
  // type.
  const column = useWrappingTexts(100);
  return (
    <HStack space="md" flexWrap="wrap">
      <VStack style={column}>
        <Text>{t('Ticket type', { _context: 'Title for ticket type' })}</Text>
        <Text fontFamily="$light">{ticketType}</Text>
      </VStack>
      <VStack style={column}>
        <Text>{t('Email', { _context: 'Title for email' })}</Text>
        <Text fontFamily="$light" numberOfLines={useLineLimit(1)}>
          {email}
        </Text>
      </VStack>
    </HStack>
  );
}

function DeliveryMethod({ deliveryMethod }: Pick<Props, 'deliveryMethod'>) {
  const t = useT();
  return (
    <VStack>
      <Text>{t('Ticket delivery', { _context: 'Title for ticket delivery method' })}</Text>
      <Text fontFamily="$light">{deliveryMethod}</Text>
    </VStack>
  );
}
