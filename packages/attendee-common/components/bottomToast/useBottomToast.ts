import { useToast } from 'pellucine';
import { type ReactNode, use } from 'react';
import { isUserAway } from '../../device/userReturn';
import { IdentifierContext } from '../../navigation/IdentifierContext';
import { NativeNavigation } from '../../navigation/NativeNavigation';

interface BottomToastOptions {
  render: (toast: { id: string }) => ReactNode;
  /** In milliseconds. */
  duration?: number;
  /** Replaces the toast that is on screen under this id. */
  id?: string;
  /** Leaves other toasts on screen instead of closing them. */
  keepOthers?: boolean;
  /** The toast has a control of its own. Any other lets touches through to the screen. */
  hasControl?: boolean;
  /** The space at each side. */
  inset?: number;
}

/** Toasts across the bottom of the nearest `ThemeProvider`. */
export function useBottomToast() {
  const toast = useToast();
  const identifier = use(IdentifierContext);
  return {
    /** Returns the toast's id. */
    show({ keepOthers = false, inset = 16, ...options }: BottomToastOptions) {
      if (!keepOthers) toast.closeAll();
      return toast.show({
        ...options,
        placement: 'bottom',
        containerStyle: { width: '100%', paddingHorizontal: inset },
      });
    },
    closeAll: toast.closeAll,
    /** False once the user has left the root, also for another tab, or the app. */
    canBeSeen: () => toast.isMounted() && !NativeNavigation.isHidden(identifier) && !isUserAway(),
  };
}
