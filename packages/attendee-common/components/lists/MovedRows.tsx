import { createContext, type ReactNode, use } from 'react';
import { useFormerValue } from '../../interaction/useFormerValue';

interface Props<Row> {
  rows: readonly Row[];
  keyOf: (row: Row, index: number) => string;
  children: ReactNode;
}

/**
 * Around a list whose rows can move, as they do when the user removes one: tells each row whether it has just taken the
 * place of another. It must not take touches then, because the second tap of a double tap was meant for the other.
 */
export function MovedRows<Row>({ rows, keyOf, children }: Props<Row>) {
  const former = useFormerValue(rows);
  const moved = former === rows ? NONE : findMoved(former, rows, keyOf);
  return <MovedRowsContext value={moved}>{children}</MovedRowsContext>;
}

/** Whether another row stood at this index a moment ago, and has made room for the one that stands there now. */
export const useHasMoved = (index: number) => use(MovedRowsContext).has(index);

const NONE: ReadonlySet<number> = new Set();

const MovedRowsContext = createContext(NONE);

/** Rows that new ones push down don't count: the user would find them dead whenever a part of the list loads late. */
function findMoved<Row>(former: readonly Row[], rows: readonly Row[], keyOf: Props<Row>['keyOf']) {
  // Some keys contain the index, so all are made with the same one.
  const idOf = (row: Row) => keyOf(row, 0);
  // In reverse, so that the first of several equal rows stays in the map.
  const places = new Map(former.map((row, index) => [idOf(row), index] as const).reverse());
  const moved = new Set<number>();
  rows.slice(0, former.length).forEach((row, index) => {
    const place = places.get(idOf(row)) ?? Number.POSITIVE_INFINITY;
    if (place > index) moved.add(index);
  });
  // Always the same empty set, so that rows are drawn again only if one has moved.
  return moved.size > 0 ? moved : NONE;
}
