import { StackActions, useNavigation } from '@react-navigation/native';
import { onUserLeft } from 'attendee-common';
import { useEffect } from 'react';

/** For a screen above the home screen that holds what the user has typed, chosen or searched for. */
export function useCloseWithUser() {
  const navigation = useNavigation();
  useEffect(() => onUserLeft(() => navigation.dispatch(StackActions.popToTop())), [navigation]);
}
