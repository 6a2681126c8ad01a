/*
 * Drives the chat through the rendered discover feed, with a simulated host and backend, and
 * checks what the user sees and hears. The tests press a prompt, let time pass in steps and then
 * look at requests, texts or screen reader announcements. Announcements gather in one shared mock,
 * so the helpers clear it between readings. The last test renders the padding hook alone.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { leaveApp, pass, poseAs, returnToApp } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { focusDiscover, openDiscover } from '../testing';
import { useInputPadding } from './input/useInputPadding';

const CREATE = 'POST /search-mobile-bff/chat';

// The creation hangs while the screen closes. A question would be posted below the same path and
// make the count 2, so 1 means that the prompt was dropped.
it('sends nothing if it is closed before the chat exists', async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  host.state.featureFlags.enable_nl_search = true;
  backend.faults.set(CREATE, 'hang');
  await openDiscover();
  fireEvent.press(screen.getByRole('button', { name: 'Use prompt: Where can I find live music?' }));
  await pass(1000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1000);
  backend.faults.clear();
  await pass(1000);
  expect(backend.requestsTo(CREATE)).toHaveLength(1);
});

// The fault outlasts the return by 500 ms, so an attempt made at once still fails. The chat must
// get through later and then send the same prompt again.
it('starts the chat that has failed anew when the user comes back', async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  host.state.featureFlags.enable_nl_search = true;
  backend.faults.set(CREATE, 'network');
  await openDiscover();
  fireEvent.press(screen.getByRole('button', { name: 'Use prompt: Where can I find live music?' }));
  await pass(1000);
  expect(screen.getByText(/^Sorry, we couldn't connect/)).toBeOnTheScreen();
  leaveApp();
  await returnToApp(60_000);
  // The phone's network is slower than the app.
  await pass(500);
  backend.faults.clear();
  await pass(3000);
  expect(screen.queryByText(/^Sorry, we couldn't connect/)).toBeNull();
  expect(screen.getByText('Where can I find live music?')).toBeOnTheScreen();
});

/**
 * This only changes the type: the function must already be a mock when mockClear is called.
 */
const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const ANSWER = 'Events list: Here is what fits "Where can I find live music?". Showing 5 of 12 events';

async function openChat(prompt: string) {
  jest.spyOn(console, 'log').mockImplementation();
  announce.mockClear();
  fireEvent.press(screen.getByRole('button', { name: `Use prompt: ${prompt}` }));
  await pass(200);
  // The host repeats the focus for each new subscriber.
  await focusDiscover(true);
}

/**
 * Steps of 200 ms give renders and effects their turn in between; 4000 makes 20 steps. Clearing at
 * the end means that each call returns only what is new since the last.
 */
async function readOutAfter(ms: number) {
  for (let step = 0; step < ms; step += 200) await pass(200);
  const texts = announce.mock.calls.map(([text]) => text);
  announce.mockClear();
  return texts;
}

it.each([
  ['ios', ['Looking through the listings', ANSWER]],
  ['android', [ANSWER]],
] as const)('reads out each message of the assistant once on %s', async (platform, texts) => {
  poseAs(platform);
  host.state.featureFlags.enable_nl_search = true;
  await openDiscover();

  await openChat('Where can I find live music?');
  // Android reads out a live region by itself, and again whenever something moves inside.
  const line = screen.getByLabelText('Looking through the listings');
  expect(line.props.accessibilityLiveRegion).toBe('polite');
  // A moving transform inside the live region would make Android repeat the note.
  expect(line.findAll(({ props }) => StyleSheet.flatten(props.style)?.transform)).toEqual([]);
  expect(await readOutAfter(4000)).toEqual(texts);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1000);
  // This prompt is never sent, so silence also shows that nothing of the closed chat is read out
  // again.
  await openChat('Ask a question');
  expect(await readOutAfter(4000)).toEqual([]);
});

it.each([
  ['tab', () => focusDiscover(false), () => focusDiscover(true)],
  ['app', leaveApp, returnToApp],
])('reads out an answer that came behind another %s once the user is back', async (_, leave, comeBack) => {
  host.state.featureFlags.enable_nl_search = true;
  await openDiscover();
  await openChat('Where can I find live music?');
  await leave();
  // Drops what was read out before the user left, such as the status note.
  announce.mockClear();
  expect(await readOutAfter(4000)).toEqual([]);
  expect(screen.getByLabelText(ANSWER)).toBeOnTheScreen();
  await comeBack();
  expect(await readOutAfter(1000)).toEqual([ANSWER]);
  await leave();
  await comeBack();
  expect(await readOutAfter(1000)).toEqual([]);
});

it('keeps the input right above the keyboard, or above the edge of the screen', async () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 47, right: 0, bottom: 83, left: 0 },
      }}
    >
      {children}
    </SafeAreaProvider>
  );
  const { result } = renderHook(() => useInputPadding(false), { wrapper });
  expect(result.current).toBe(83);
  await act(async () =>
    DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 553, height: 291 } }),
  );
  // The keyboard's height replaces the inset: 844 - 553 = 291, not 291 + 83 = 374.
  expect(result.current).toBe(291);
});
