import type { ReactNode, RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export interface LayerProps {
  children: ReactNode;
  /** Android's back button, Escape and the screen reader's gesture for "back" ask for it, of the topmost layer. */
  onRequestClose: () => void;
  /** What gets the focus back when the layer has gone, in place of the control that opened it. */
  returnFocusTo?: RefObject<ViewInstance | null>;
}
