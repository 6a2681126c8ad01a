/*
 * Renders the chat entry screen for a guest in a test navigator, presses one prompt and checks
 * what that press leads to: the parameter that reaches the chat screen, the event logged through
 * the Statsig bridge and the tracked click. The chat screen has no component of its own here; the
 * test expects its name and its parameters as JSON on the screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MixedNavigationContainer } from 'attendee-common';
import { pass, TestStack } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { trackedEvents } from '../../testing';
import { ChatEntryScreen } from '../ChatEntryScreen';

/**
 * Has to equal the label of the live music entry in prompts.ts: the test expects it as the
 * button's name, in the route parameter and in both reports.
 */
const PROMPT = 'Where can I find live music?';

it('opens the chat with the prompt, and reports both to analytics and experiments', async () => {
  const Feed = () => <ChatEntryScreen isAuthenticated={false} />;
  render(
    <MixedNavigationContainer identifier="test">
      <TestStack screens={{ Feed, ConciergeChatScreen: undefined }} />
    </MixedNavigationContainer>,
  );
  await pass();
  fireEvent.press(screen.getByRole('button', { name: `Use prompt: ${PROMPT}` }));
  await pass();

  const prefilledPromptItem = { type: 'live_music', label: PROMPT };
  expect(
    screen.getByText(`ConciergeChatScreen ${JSON.stringify({ prefilledPromptItem })}`),
  ).toBeOnTheScreen();
  // The screen gets isAuthenticated as the boolean false, but both reports are expected to carry
  // it as the text 'false'.
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toEqual([
    [
      'All',
      'Chat Entry',
      'Click',
      'Chat Prompt',
      {
        Screen: 'ChatModal',
        Platform: 'ios',
        'Device Type': 'mobile',
        'Logged In': 'false',
        ChatPrompt: PROMPT,
      },
    ],
  ]);
  expect(await trackedEvents('ChatPromptClick')).toMatchObject([
    { category: 'home-feed', ChatPrompt: PROMPT, isAuthenticated: 'false' },
  ]);
});
