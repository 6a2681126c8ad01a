/*
 * Renders the failure page with a plain navigation object and checks where its three buttons lead:
 * to the log and the retry, back, or to the caller's own close.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { ErrorScreen, type ErrorScreenParams } from './ErrorScreen';

const goBack = jest.fn();

function renderScreen(params?: ErrorScreenParams) {
  // The first route stands for the feature that owns the stack, so "Guide" is the name expected in
  // the log.
  const routes = [{ name: 'Guide' }, { name: 'Error' }];
  render(<ErrorScreen route={{ params }} navigation={{ goBack, getState: () => ({ routes }) as never }} />);
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('logs the retry for the feature that owns the stack, and tries again though the log fails', () => {
  host.override('DevTrackerBridge', 'logAction', async () => {
    throw new Error('no tracker');
  });
  // Keeps the output of the failing log out of the test run.
  for (const method of ['error', 'log'] as const) jest.spyOn(console, method).mockImplementation();
  const retry = jest.fn();
  renderScreen({ retry });
  press('Try Again');
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toEqual([
    [{ feature: 'Guide', label: 'error_screen_retry_clicked' }],
  ]);
  expect(retry).toHaveBeenCalledTimes(1);
});

it('goes back by itself unless the caller does, and closes only where it can', () => {
  renderScreen();
  press('Go back');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  screen.unmount();

  const [back, close] = [jest.fn(), jest.fn()];
  renderScreen({ back, close });
  press('Go back');
  press('Close');
  // One call each with an empty argument list: the press event is not handed to the callers'
  // functions.
  expect([back.mock.calls, close.mock.calls]).toEqual([[[]], [[]]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});
