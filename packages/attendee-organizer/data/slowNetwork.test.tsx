/*
 * Checks that an organizer's page still shows its name and the Collections tab when the network is
 * very slow.
 */
import { screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers } from 'simulator/services';
import { openOrganizer } from '../testing';

const { harbour } = organizers;

it('opens an organizer although each response takes 20 seconds', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // Waits 20 seconds and then asks the simulated platform, so that the responses have their usual
  // content and only come later.
  host.override('HTTPClientBridge', 'get', async (path, params) => {
    await new Promise<void>(resolve => setTimeout(resolve, 20_000));
    return backend.platform('GET', path, params, null) as never;
  });
  await openOrganizer({ organizer: { id: harbour.id } });
  await pass(20_000);
  screen.getByText(harbour.name);
  screen.getByRole('tab', { name: 'Collections' });
  // Analytics are sent after a while, and would reach the next test.
  await pass(60_000);
});
