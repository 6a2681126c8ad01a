import { render, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { RefundRequestFeature } from './RefundRequestFeature';

it('tells the host that it is ready even when its link is bad', async () => {
  render(<RefundRequestFeature identifier="refunds" initialRoute="?order=1" />);
  await pass();
  expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['refunds']]);
});
