import { FOCUS_EVENT_TYPE } from '../../host';
import { NativeNavigation } from '../../navigation/NativeNavigation';

/** The container in front, or null where the host shows a screen of its own. Undefined until the host has told. */
let front: string | null | undefined;
let isFollowing = false;

/** Whether the user sees the container. Other roots stay mounted, and measured, behind the one in front. */
export function isInFront(identifier: string | undefined): boolean {
  return !identifier || front === undefined || front === identifier;
}

/** For the life of the script side: one listener, however many cards ask. */
export function followNativeFocus() {
  if (isFollowing) return;
  isFollowing = true;
  NativeNavigation.subscribe(event => {
    if (event.type !== FOCUS_EVENT_TYPE) return;
    if (event.hasFocus) front = event.identifier;
    else if (front === undefined || front === event.identifier) front = null;
  });
}
