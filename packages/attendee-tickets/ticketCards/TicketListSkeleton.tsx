/*
 * Puts the placeholders in a column: one large card, a bar half the width, then two small cards.
 * The number of small cards is fixed and says nothing about how many orders will come.
 */
import { Loading, VStack } from 'pellucine';
import { MainTicketCardSkeleton } from '../screenFrame/cardFrame/MainTicketCardSkeleton';
import { placeholderColors } from '../screenFrame/cardFrame/placeholderColors';
import { CondensedTicketCardSkeleton } from './CondensedTicketCardSkeleton';

/** Stands in for the upcoming list. */
export function TicketListSkeleton() {
  return (
    <VStack>
      <MainTicketCardSkeleton />
      <Loading.ContentLoader height={60} {...placeholderColors}>
        <Loading.Rect x={0} y={30} width="50%" height={20} />
      </Loading.ContentLoader>
      <VStack space="lg">
        <CondensedTicketCardSkeleton />
        <CondensedTicketCardSkeleton />
      </VStack>
    </VStack>
  );
}
