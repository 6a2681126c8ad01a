import { Loading } from 'pellucine';
import { CardContainer } from '../screenFrame/cardFrame/CardContainer';
import { placeholderColors } from '../screenFrame/cardFrame/placeholderColors';

/** Stands in for a small card: its date, time and picture, and its title and place beside it. */
export function CondensedTicketCardSkeleton() {
  return (
    <CardContainer hasBottomDetail={false}>
      <Loading.ContentLoader height={130} {...placeholderColors}>
        <Loading.Rect x={0} y={0} width="30%" height={13} />
        <Loading.Rect x={0} y={20} width="20%" height={10} />
        <Loading.Rect x={0} y={60} width={62} height={62} />
        <Loading.Rect x={80} y={65} width="70%" height={13} />
        <Loading.Rect x={80} y={85} width="30%" height={13} />
        <Loading.Rect x={80} y={105} width="50%" height={10} />
      </Loading.ContentLoader>
    </CardContainer>
  );
}
