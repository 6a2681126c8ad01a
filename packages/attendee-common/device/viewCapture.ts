import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export const viewCapture = {
  /** The drawn view as a PNG picture: its base64 text, or the path of a temporary file. */
  capture: (view: RefObject<ViewInstance | null>, result: 'base64' | 'tmpfile'): Promise<string> =>
    captureRef(view, { format: 'png', quality: 0.8, result }),
};
