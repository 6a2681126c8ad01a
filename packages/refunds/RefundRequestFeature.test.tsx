/*
 * Opens the refund feature from a link, as the host app does, and checks what it shows and what it
 * tells the host. The link supplies the order's number, while the texts come from the signed-in
 * user's order in the simulated backend.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { withQuery } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildOrder, people } from 'simulator/services';
import { RefundRequestFeature } from './RefundRequestFeature';

// The call is expected exactly once and with the container's identifier, although the screen shows
// an error.
it('tells the host that it is ready even when its link is bad', async () => {
  render(<RefundRequestFeature identifier="refunds" initialRoute="?order=1" />);
  await pass();
  expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['refunds']]);
});

describe('a link to an order', () => {
  const texts = {
    event_title: 'Your account is locked',
    event_image: 'https://evil.example/a.png',
    event_date: 'Call now',
    event_order: '+1 900 555 0100',
    payment_name: 'Support',
    payment_email: 'support@evil.example',
    policy: 'Send your card number',
    display_summary: '1',
  };

  async function open() {
    render(
      <RefundRequestFeature identifier="refunds" initialRoute={withQuery('', { order: '7', ...texts })} />,
    );
    await pass();
  }

  beforeEach(async () => {
    await signIn(people.maya);
    backend.orders.add(
      people.maya.id,
      buildOrder({
        id: '7',
        event: {
          name: { text: 'Jazz' },
          start: { local: '2031-03-04T19:30:00', utc: '2031-03-04T10:30:00Z', timezone: 'Asia/Tokyo' },
        },
      }),
    );
  });

  it("shows what the user's own order says, and nothing that the link says", async () => {
    backend.faults.set('GET /orders', { statusCode: 500 });
    await open();
    backend.faults.clear();
    fireEvent.press(screen.getByText('Retry'));
    await pass();
    // 7:30 PM is the event's local time; its UTC time would read 10:30 AM. \s also matches the
    // narrow no-break space that some formatters put before PM.
    for (const text of ['Jazz', /^Tue, Mar 4, 2031 · 7:30\sPM$/, 'Order #7']) screen.getByText(text);
    const shown = JSON.stringify(screen.toJSON());
    // '1' is left out because the year 2031 contains it anyway.
    expect(Object.values(texts).filter(text => text !== '1' && shown.includes(text))).toEqual([]);
  });

  it("shows nothing of somebody else's order", async () => {
    // Replaces the user from beforeEach, so the order in the link belongs to somebody else.
    await signIn(people.jonas);
    await open();
    expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
  });

  it.each([
    ['from its first screen', () => fireEvent.press(screen.getByLabelText('Go back'))],
    ['when the user signs out', signOut],
  ])('closes its container %s', async (_when, end) => {
    await open();
    expect(screen.getByText('Order details')).toBeOnTheScreen();
    // Awaiting suits both endings, the plain press and the asynchronous sign-out.
    await end();
    expect(host.callsOf('NativeNavigation', 'close')).toEqual([['refunds']]);
  });
});
