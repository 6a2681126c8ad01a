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

/** Whether another row stood at this index a moment ago. */
export const useHasMoved = (index: number) => use(MovedRowsContext).has(index);

const NONE: ReadonlySet<number> = new Set();

const MovedRowsContext = createContext(NONE);

function findMoved<Row>(former: readonly Row[], rows: readonly Row[], keyOf: Props<Row>['keyOf']) {
  const moved = new Set<number>();
  rows.forEach((row, index) => {
    const before = former[index];
    if (before !== undefined && keyOf(before, index) !== keyOf(row, index)) moved.add(index);
  });
  // Always the same empty set, so that rows are drawn again only if one has moved.
  return moved.size > 0 ? moved : NONE;
}
