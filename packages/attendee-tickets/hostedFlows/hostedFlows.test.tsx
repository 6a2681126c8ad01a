/*
 * Opens each hosted flow with nothing but a route and looks at the first screen it shows. Params
 * with their records must reach the flow, while texts in their place, or no params, must end at
 * the error screen.
 */
import { render, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import type { ComponentType } from 'react';
import { TicketsScreen } from '../testing';
import { RefundRequest } from './RefundRequest';
import { RefundRequestDetails } from './RefundRequestDetails';
import { TicketChanges } from './TicketChanges';

/**
 * `never` admits screens whose route types differ, and the cast lets a test pass params that those
 * types forbid, as a path can.
 */
async function open(Screen: ComponentType<never>, params: object | undefined) {
  const Route = Screen as ComponentType<{ route: { params: object | undefined } }>;
  render(<Route route={{ params }} />, { wrapper: TicketsScreen });
  await pass();
}

const payment = { name: 'Maya', email: 'maya@example.com' };
const refund = { order: '71', event: { title: 'Jazz' }, items: [], payment };

// The rows differ in `skipItemSelection` alone: left out, the flow opens at the items; given as
// false, at the reason.
it.each([
  ['the tickets to choose', refund, 'Select items for refund'],
  [
    'the reason, where there is nothing to choose',
    { ...refund, skipItemSelection: false },
    'Choose reason for refund',
  ],
])('starts a refund with %s', async (_, params, first) => {
  await open(RefundRequest, params);
  expect(screen.getByText(first)).toBeOnTheScreen();
  expect(screen.getByText('Jazz')).toBeOnTheScreen();
});

it('offers only the changes that a path names as true', async () => {
  await open(TicketChanges, { id: '71', canChange: 'true', canTransfer: 'false' });
  expect(screen.getByText('Change event date or time')).toBeOnTheScreen();
  // The string "false" is truthy, so this choice would appear if the flag were handed on as it
  // came.
  expect(screen.queryByText('Change ticket type')).toBeNull();
});

it('starts the change over when a path names another order', async () => {
  await open(TicketChanges, { id: '71', canChange: true });
  const route = {
    key: 'changes',
    name: 'TicketChanges',
    params: { id: '72', canChange: false, canTransfer: true },
  } as const;
  // The same component at the same place keeps its state across a rerender, so the new ID itself
  // has to restart the flow.
  screen.rerender(<TicketChanges route={route} />);
  await pass();
  expect(screen.getByText('Change ticket type')).toBeOnTheScreen();
});

// The refund rows put texts where records belong; the changes need only an ID, so missing params
// are enough there.
it.each([
  ['RefundRequest', RefundRequest, { order: '71', event: 'Jazz', items: 'all', payment: 'card' }],
  ['RefundRequest', RefundRequest, undefined],
  ['RefundRequestDetails', RefundRequestDetails, { id: '9', order: '71', payment: 'card' }],
  ['TicketChanges', TicketChanges, undefined],
])('shows an error for a path to %s without its records', async (_, Screen, params) => {
  await open(Screen as ComponentType<never>, params);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
});
