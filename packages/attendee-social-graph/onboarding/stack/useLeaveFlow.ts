import { useCloseScreen, useMixedLinkTo } from 'attendee-common';
import { use } from 'react';
import { ExternalRoutes } from '../../Routes';
import { ParentNavigationContext } from './ParentNavigationContext';

/** Leaves the whole flow for wherever it was opened from. */
export function useLeaveFlow(isSocialGraphApp = false) {
  const parent = use(ParentNavigationContext);
  const closeScreen = useCloseScreen();
  const linkTo = useMixedLinkTo();

  return () => {
    // A second press would close the screen that the first has returned to.
    if (parent?.isFocused() === false) return;
    if (parent?.canGoBack()) parent.goBack();
    else if (isSocialGraphApp) closeScreen();
    else if (parent) parent.navigate(ExternalRoutes.userProfile);
    else linkTo(`/${ExternalRoutes.home}`);
  };
}
