/*
 * Shows the filter panel and the date picker as two screens of one native stack, without headers.
 * Both sit inside a single DatePickerProvider, so they share what it provides, and both start with
 * the same two flags taken from the route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCloseWithUser } from '../root/useCloseWithUser';
import { DatePickerPanel } from './datePicker/DatePickerPanel';
import { DatePickerProvider } from './datePicker/DatePickerProvider';
import type { FilterParams, FilterRoutes } from './FilterRoutes';
import { FilterPanel } from './panel/FilterPanel';

const Stack = createNativeStackNavigator<FilterRoutes>();

interface Props {
  route: { params?: FilterParams & { params?: FilterParams } };
}

export function FilterModalNavigator({ route }: Props) {
  useCloseWithUser();
  // A link's query arrives in the nested params, which only the screen that it names would get.
  const { isActiveSearch, isLoggedIn } = { ...route.params, ...route.params?.params };
  // Nested values win over outer ones. They may be the texts "true" and "false", and the text
  // "false" is truthy, so they are passed on here without being tested.
  const flags = { isActiveSearch, isLoggedIn };

  return (
    <DatePickerProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="FilterPanel"
          getComponent={() => FilterPanel}
          initialParams={flags}
          options={{ presentation: 'modal' }}
        />
        <Stack.Screen
          name="DatePickerPanel"
          getComponent={() => DatePickerPanel}
          initialParams={flags}
          options={{ presentation: 'card' }}
        />
      </Stack.Navigator>
    </DatePickerProvider>
  );
}
