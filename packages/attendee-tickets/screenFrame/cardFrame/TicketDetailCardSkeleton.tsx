/*
 * Draws the outline of a ticket's card in grey shapes, inside the same frame as a real card. The
 * positions are worked out from the window's width, so the shapes follow a rotation or a resized
 * window.
 */
import { Loading } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { CardContainer } from './CardContainer';
import { placeholderColors } from './placeholderColors';

/** Stands in for a ticket's card while its order loads. */
export function TicketDetailCardSkeleton() {
  // The width the shapes may use: a window of 390 leaves 324.
  const width = useWindowDimensions().width - 66;
  // The left edge that centres a shape: with a width of 324, one of 200 starts at 62.
  const centred = (length: number) => (width - length) / 2;
  // Columns are width / 2 - 30 wide, which leaves 40 between them: at 324 the first ends at 132
  // and the second starts at 172.
  const secondColumn = width / 2 + 10;
  return (
    <CardContainer>
      <Loading.ContentLoader height={760} {...placeholderColors}>
        <Loading.Rect y={0} width={130} height={13} />
        <Loading.Rect y={22} width={80} height={10} />

        <Loading.Rect y={60} width={62} height={62} rx={4} />
        <Loading.Rect x={78} y={65} width={width - 78} height={13} />
        <Loading.Rect x={78} y={85} width={width - 118} height={13} />
        <Loading.Rect x={78} y={105} width={110} height={10} />

        <Loading.Rect x={centred(200)} y={150} width={200} height={200} />
        <Loading.Rect y={370} width={width} height={13} />
        <Loading.Rect x={centred(140)} y={392} width={140} height={13} />
        <Loading.Rect y={425} width={width} height={50} rx={25} />
        <Loading.Rect y={500} width={width} height={1} />

        {[525, 548, 571].map(y => (
          <Loading.Rect key={y} y={y} width={width / 2 - 30} height={12} />
        ))}
        {[525, 548, 571].map(y => (
          <Loading.Rect key={y} x={secondColumn} y={y} width={width / 2 - 30} height={12} />
        ))}

        {[625, 650, 675, 700, 725].map(y => (
          <Loading.Rect key={y} y={y} width={width - 160} height={12} />
        ))}
        <Loading.Rect x={width - 120} y={620} width={120} height={120} rx={4} />
      </Loading.ContentLoader>
    </CardContainer>
  );
}
