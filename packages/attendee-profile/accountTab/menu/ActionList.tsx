/*
 * A titled section of menu rows with a divider between neighbours.
 */
import { Divider, Heading, VStack } from 'pellucine';
import { Children, Fragment, isValidElement, type ReactNode } from 'react';

interface ActionListProps {
  title: string;
  /** Rows; false in place of one that isn't shown. */
  children: ReactNode;
}

export function ActionList({ title, children }: ActionListProps) {
  // toArray drops false and null and gives each row a key. Filtering before counting keeps
  // dividers right: of three children with the first false, two rows and one divider remain.
  const rows = Children.toArray(children).filter(isValidElement);
  return (
    <VStack px="$4">
      <Heading accessibilityRole="header" py="$2">
        {title}
      </Heading>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && <Divider w="95%" alignSelf="center" />}
          {row}
        </Fragment>
      ))}
    </VStack>
  );
}
