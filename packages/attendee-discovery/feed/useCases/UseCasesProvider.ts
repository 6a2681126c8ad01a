import type { ReactNode } from 'react';

/** Not built yet: holds the place of the feed's use-case tabs among the root's providers. */
export const UseCasesProvider = ({ children }: { children: ReactNode }) => children;
