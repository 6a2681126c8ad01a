import { StackActions, useNavigation } from '@react-navigation/native';

/** Closes the whole filter modal from either of its screens. */
export function useCloseFilters() {
  const navigation = useNavigation();
  return () => navigation.getParent()?.dispatch(StackActions.popTo('HomeScreen'));
}
