/*
 * Draws grey shapes in the usual card frame, so that the notches and padding match those of a real
 * card.
 */
import { Loading } from 'pellucine';
import { CardContainer } from './CardContainer';
import { placeholderColors } from './placeholderColors';

/** Stands in for a main ticket card: its date, time, title, place and picture. */
export function MainTicketCardSkeleton() {
  // The last shape ends at 140 + 200 = 340, within the height of 355. A taller layout needs a
  // greater height, or its end is cut off.
  return (
    <CardContainer>
      <Loading.ContentLoader height={355} {...placeholderColors}>
        <Loading.Rect x={0} y={0} width="30%" height={13} />
        <Loading.Rect x={0} y={20} width="20%" height={10} />
        <Loading.Rect x={0} y={60} width="100%" height={20} />
        <Loading.Rect x={0} y={85} width="30%" height={20} />
        <Loading.Rect x={0} y={115} width="60%" height={10} />
        <Loading.Rect x={0} y={140} width="100%" height={200} />
      </Loading.ContentLoader>
    </CardContainer>
  );
}
