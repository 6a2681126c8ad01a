import { FirstScreenBackContext } from 'attendee-common';
import { IntegrableChanges } from 'changes';
import { useStepBack } from '../screenFrame/useStepBack';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { MissingRecord } from './MissingRecord';

/** Hosts the flow that changes an order's tickets. */
export function TicketChanges({ route }: Pick<TicketsScreenProps<'TicketChanges'>, 'route'>) {
  const { id, canChange, canTransfer } = route.params ?? {};
  const stepBack = useStepBack();
  if (!id) return <MissingRecord />;
  return (
    <FirstScreenBackContext value={stepBack}>
      <IntegrableChanges id={id} canChange={isTrue(canChange)} canTransfer={isTrue(canTransfer)} />
    </FirstScreenBackContext>
  );
}

/** A path passes its flags as strings, where "false" would be truthy. */
const isTrue = (value: unknown) => value === true || value === 'true';
