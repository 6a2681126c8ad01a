import { Divider, VStack } from 'pellucine';
import { Fragment } from 'react';
import { ActionItem, type ActionItemProps } from './ActionItem';

/** The rows of what can be done with an order, between lines. */
export const ActionList = ({ actionsList }: { actionsList: readonly ActionItemProps[] }) => (
  <VStack>
    {actionsList.map(action => (
      <Fragment key={action.title}>
        <Divider />
        <ActionItem {...action} />
      </Fragment>
    ))}
    <Divider />
  </VStack>
);
