/*
 * Makes an endpoint fail in a chosen way until it is mended. The chosen fault is only local state
 * and takes effect when an endpoint is entered. Failing endpoints come back with the snapshot,
 * each with its own button.
 */
import { useState } from 'react';
import type { Fault } from '../services';
import { Action, Choice, Entry, named, Row } from './fields';
import type { SnapshotProps } from './useSnapshot';

const FAULTS: Record<string, Fault> = {
  'no network': 'network',
  hangs: 'hang',
  'status 404': { status: 404 },
  'status 500': { status: 500 },
  'status_code 400': { statusCode: 400 },
};

export function ServiceControls({ simulator, snapshot }: SnapshotProps) {
  // Has to be a key of FAULTS, where it is looked up on Enter.
  const [fault, setFault] = useState('status 500');
  return (
    <Row title="Services">
      <Choice label="Fault" value={fault} options={named(Object.keys(FAULTS))} onChange={setFault} />
      <Entry
        label="Endpoint"
        placeholder="GET /users/me/orders"
        onEnter={endpoint => simulator.fail(endpoint, FAULTS[fault] as Fault)}
      />
      {snapshot.failing.map(endpoint => (
        <Action key={endpoint} label={`Mend ${endpoint}`} onPress={() => simulator.mend(endpoint)} />
      ))}
    </Row>
  );
}
