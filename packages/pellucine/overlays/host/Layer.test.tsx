/*
 * Renders a layer as each phone system would and checks that its content reads the context around
 * the declaration, and that the system's way back asks once to close.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { Platform, Text } from 'react-native';
import { Presence } from '../Presence';
import { Layer } from './Layer';

const Screen = createContext('nowhere');
const Name = () => <Text>{use(Screen)}</Text>;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', 'accessibilityEscape'],
  ['android', 'requestClose'],
] as const)('keeps the contexts around it and asks to be closed: %s', (os, event) => {
  // Must precede the render, since the layer picks its native window by this value while
  // rendering.
  jest.replaceProperty(Platform, 'OS', os);
  const onRequestClose = jest.fn();
  render(
    <Screen value="Tickets">
      <Presence isShown>
        <Layer onRequestClose={onRequestClose}>
          <Name />
        </Layer>
      </Presence>
    </Screen>,
  );
  // Finding "Tickets" rather than the default "nowhere" already proves the context; the event then
  // climbs from the text to the handler above it.
  fireEvent(screen.getByText('Tickets'), event);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});
