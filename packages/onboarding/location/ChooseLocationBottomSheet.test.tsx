/*
 * Renders the sheet on its own and flips isOpen, to check that closing and reopening it resets the
 * search.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { METRICS, pass } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ChooseLocationBottomSheet } from './ChooseLocationBottomSheet';

const sheet = (isOpen: boolean) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <ThemeProvider>
      <ChooseLocationBottomSheet isOpen={isOpen} onClose={() => {}} onChoose={() => {}} />
    </ThemeProvider>
  </SafeAreaProvider>
);

it('starts a new search when it is opened again while it slides out', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  render(sheet(true));
  await pass();
  const field = () => screen.getByPlaceholderText('Try Los Angeles, California...');
  fireEvent.changeText(field(), 'los a');
  screen.rerender(sheet(false));
  // The content is still mounted right after closing, and so is the typed text.
  expect(field().props.value).toBe('los a');
  screen.rerender(sheet(true));
  // No time has passed since the closing, so the slide hasn't ended and the content can't have
  // been reset by unmounting alone.
  expect(field().props.value).toBe('');
});
