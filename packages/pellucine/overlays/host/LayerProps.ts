import type { ReactNode, RefObject } from 'react';
import type { HostInstance, ViewInstance } from 'react-native';

export interface LayerProps {
  children: ReactNode;
  /** Android's back button, Escape and the screen reader's gesture for "back" ask for it, of the topmost layer. */
  onRequestClose: () => void;
  /** The control that was pressed to open it, if one was. */
  opener?: RefObject<HostInstance | undefined>;
  /** What gets the focus back when the layer has gone, in place of the opener. */
  returnFocusTo?: RefObject<ViewInstance | null>;
}
