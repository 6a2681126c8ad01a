import {
  BaseNavigationContainer,
  DefaultTheme,
  LinkingContext,
  LocaleDirContext,
  type NavigationContainerProps,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type Ref, useMemo } from 'react';
import { I18nManager } from 'react-native';
import type { Linking } from './stateFromPath';

export type Navigator = NavigationContainerRef<ParamListBase>;

interface Props extends NavigationContainerProps {
  ref?: Ref<Navigator>;
  linking?: Linking;
}

/**
 * The library's own container also answers Android's back button and the page's address, each root for itself.
 * Here several roots are mounted at once, and only the one in front may: so it is put together without both.
 */
export function NavigatorContainer({ linking, ...props }: Props) {
  const linkingContext = useMemo(() => ({ options: linking }), [linking]);
  return (
    <LocaleDirContext value={I18nManager.getConstants().isRTL ? 'rtl' : 'ltr'}>
      <LinkingContext value={linkingContext}>
        <BaseNavigationContainer theme={DefaultTheme} {...props} />
      </LinkingContext>
    </LocaleDirContext>
  );
}
