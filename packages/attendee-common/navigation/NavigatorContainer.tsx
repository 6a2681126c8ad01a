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
 * The library's own container also handles Android's back button and the page URL. We mount several roots at once
 * and only the focused one may do that, so this container is composed without either.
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
