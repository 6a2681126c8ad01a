import type { ShareSheet } from './shareSheet';

/** An open sheet covers the app, so a press that comes later than this shows that none is open. */
const LONGEST_OPENING_MS = 2000;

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
      const timer = setTimeout(end, LONGEST_OPENING_MS);
      try {
        return await sheet;
      } finally {
        clearTimeout(timer);
        end();
      }
    },
  };
}
