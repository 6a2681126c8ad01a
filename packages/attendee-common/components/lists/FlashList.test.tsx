import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Pressable, Text } from 'react-native';
import { pass } from '../../testing';
import { FlashList } from './FlashList';

let setGuests: (guests: string[]) => void;

/** A press on a guest removes them. */
function GuestList() {
  const [guests, setState] = useState(['Ana', 'Ben', 'Cleo', 'Dan']);
  setGuests = setState;
  const remove = (name: string) => setState(all => all.filter(guest => guest !== name));
  return (
    <FlashList
      data={guests}
      keyExtractor={(name, index) => `${name}-${index}`}
      renderItem={({ item }) => (
        <Pressable onPress={() => remove(item)}>
          <Text>{item}</Text>
        </Pressable>
      )}
    />
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const guests = () => screen.getAllByText(/./).map(({ props }) => props.children);

it('keeps the second tap from the row that has moved under the finger', async () => {
  render(<GuestList />);
  press('Ben');
  await pass(390);
  press('Cleo');
  expect(guests()).toEqual(['Ana', 'Cleo', 'Dan']);
  await pass(10);
  press('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('takes presses on a row that stays in its place', () => {
  render(<GuestList />);
  press('Cleo');
  press('Ben');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('holds a row for its full time when the list is refreshed meanwhile, and no longer', async () => {
  render(<GuestList />);
  press('Ben');
  await pass(300);
  act(() => setGuests(['Ana', 'Cleo', 'Dan', 'Eve']));
  await pass(90);
  press('Cleo');
  await pass(10);
  press('Dan');
  expect(guests()).toEqual(['Ana', 'Cleo', 'Eve']);
});

it('takes presses on rows that a new one pushes down', () => {
  render(<GuestList />);
  act(() => setGuests(['Ana', 'Zoe', 'Ben', 'Cleo', 'Dan']));
  press('Ben');
  expect(guests()).toEqual(['Ana', 'Zoe', 'Cleo', 'Dan']);
});

it("doesn't hold up a screen reader", async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  render(<GuestList />);
  press('Ben');
  await act(async () => {});
  press('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});
