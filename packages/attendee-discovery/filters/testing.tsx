/*
 * Sets up the filter modal for tests and offers short queries for its controls. openFilters
 * renders a home screen and the modal under shared providers, changes the search through the home
 * screen's contexts and then opens the modal by link. The home object is shared by the whole
 * module and holds the values of the latest HomeScreen render.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { MixedNavigationContainer, useMixedLinkTo } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { LocationProvider, useLocation } from '../location/LocationProvider';
import type { EventSearchState } from '../search/state/EventSearchState';
import { SearchProvider, useSearchContext } from '../search/state/SearchProvider';
import { Phone } from '../testing';
import { FilterModalNavigator } from './FilterModalNavigator';

const Stack = createNativeStackNavigator();
const useHome = () => ({ ...useSearchContext(), ...useLocation(), linkTo: useMixedLinkTo() });

/** The contexts as the screen below the modal sees them. */
export const home = {} as ReturnType<typeof useHome>;

/**
 * Copies the values into the same object on each render, so tests that read through home see the
 * current ones. A value destructured earlier stays as it was.
 */
function HomeScreen() {
  Object.assign(home, useHome());
  return null;
}

/** Opens the modal by its link, without a location: the lists are the fallback ones until a test sets others. */
export async function openFilters(criteria: Partial<EventSearchState> = {}, query = 'isActiveSearch=true') {
  render(
    <ThemeProvider>
      <LocationProvider>
        <MixedNavigationContainer identifier="test">
          <SearchProvider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="HomeScreen" component={HomeScreen} />
              <Stack.Screen
                name="FilterModalNavigator"
                component={FilterModalNavigator}
                options={{ presentation: 'fullScreenModal' }}
              />
            </Stack.Navigator>
          </SearchProvider>
        </MixedNavigationContainer>
      </LocationProvider>
    </ThemeProvider>,
    { wrapper: Phone },
  );
  await pass();
  // home is empty until HomeScreen has rendered, so this can't come earlier. The criteria go in
  // before the link is opened, so the modal starts out with them.
  act(() => home.setEventSearchState(current => ({ ...current, ...criteria })));
  act(() => home.linkTo(`/FilterModalNavigator/FilterPanel?${query}`));
  await pass(150);
}

/**
 * These three throw unless exactly one element matches, so a lookup is an assertion too.
 */
export const button = (name: string) => screen.getByRole('button', { name });
export const checkbox = (name: string) => screen.getByRole('checkbox', { name });
export const radio = (name: string) => screen.getByRole('radio', { name });

/**
 * The press is followed by a wait, so a test has to await this before it checks the result.
 */
export async function press(element: ReturnType<typeof button>) {
  fireEvent.press(element);
  await pass();
}

/**
 * Hidden elements count too, so the modal is found even while it is hidden from accessibility. The
 * query gives null, not an error, when there is no match.
 */
export const isModalOpen = () =>
  screen.queryByLabelText('Filters screen', { includeHiddenElements: true }) !== null;
