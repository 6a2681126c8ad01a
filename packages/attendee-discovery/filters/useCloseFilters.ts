import { StackActions, useNavigation } from '@react-navigation/native';

/** Closes the whole filter modal from either of its screens, also when a link made it the root's first route. */
export function useCloseFilters() {
  const navigation = useNavigation();
  return () => navigation.getParent()?.dispatch(StackActions.popTo('HomeScreen'));
}
