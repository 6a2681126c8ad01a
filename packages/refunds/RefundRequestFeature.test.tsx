import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { RefundRequestFeature } from './RefundRequestFeature';

it('tells the host that it is ready even when its link is bad', async () => {
  render(<RefundRequestFeature identifier="refunds" initialRoute="?order=1" />);
  await pass();
  expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['refunds']]);
});

it.each([
  ['from its first screen', () => fireEvent.press(screen.getByLabelText('Go back'))],
  ['when the user signs out', signOut],
])('closes its container %s', async (_when, end) => {
  await signIn(people.maya);
  const query =
    'order=7&event_title=Jazz&event_image=&event_date=May%204&event_order=7&payment_name=Maya&payment_email=m%40example.com&policy=None&display_summary=1';
  render(<RefundRequestFeature identifier="refunds" initialRoute={`?${query}`} />);
  await pass();
  expect(screen.getByText('Order details')).toBeOnTheScreen();
  await end();
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['refunds']]);
});
