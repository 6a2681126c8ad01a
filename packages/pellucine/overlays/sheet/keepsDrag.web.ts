import type { ReadOnlyElement } from './keepsDrag';

/** What `keepsDrag.ts` describes, in a browser. Pages and other layers have their touches to themselves there. */
export const keepsDrag = (element: ReadOnlyElement) =>
  /^(INPUT|TEXTAREA)$/.test(element.tagName) ||
  (element.scrollHeight - element.clientHeight > 1 &&
    /auto|scroll/.test(getComputedStyle(element).overflowY));

/** The app's own code is checked without the browser's types. */
declare function getComputedStyle(element: ReadOnlyElement): { overflowY: string };
