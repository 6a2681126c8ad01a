import type { HostInstance } from 'react-native';

export type ReadOnlyElement = NonNullable<HostInstance['parentElement']>;

/** Whether an element keeps a drag up or down that starts on it, so that the sheet around it stays in place. */
export const keepsDrag = (element: ReadOnlyElement) =>
  element.tagName === 'RN:ScrollView'
    ? (element.lastElementChild?.clientHeight ?? 0) - element.clientHeight > 1
    : fieldsPagesAndWindows.test(element.tagName);

/** A window that is opened from a sheet lies inside of it for React, which reports its touches to the sheet, too. */
const fieldsPagesAndWindows = /TextInput|WebView|ModalHostView|FullWindowOverlay/;
