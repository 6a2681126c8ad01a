import { PRESS_PAUSE } from '../interaction/usePressGuard';
import type { ShareSheet } from './shareSheet';

/**
 * Ignores the second tap on a share button, which can come before the sheet does. Some phones never answer, so an
 * opening counts only for a moment.
 */
export function oneSheetAtATime(open: ShareSheet['open']): ShareSheet {
  let opening: ReturnType<typeof open> | undefined;
  return {
    async open(content) {
      if (opening) return { shared: false };
      const sheet = open(content);
      const end = () => {
        if (opening === sheet) opening = undefined;
      };
      opening = sheet;
      const timer = setTimeout(end, PRESS_PAUSE);
      try {
        return await sheet;
      } finally {
        clearTimeout(timer);
        end();
      }
    },
  };
}
