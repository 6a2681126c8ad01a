import type { ReactElement } from 'react';

/** In the browser a modal stays within its root, and so do its popovers. */
export const ModalArea = ({ children }: { children: ReactElement }) => children;
