import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { withdrawAgreement } from '../../contactSync/syncConsent';

interface ConfirmSkip {
  showConfirmSkipBottomSheet: boolean;
  handleOpenConfirmSkip(): void;
  handleCloseConfirmSkip(): void;
}

export const ConfirmSkipContext = createContext<ConfirmSkip | undefined>(undefined);

/** Wraps a whole stack of steps: every step's header reads it. */
export function ConfirmSkipProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  // Whichever way the user leaves the steps. A sync that has started goes on.
  useEffect(() => withdrawAgreement, []);
  return (
    <ConfirmSkipContext
      value={{
        showConfirmSkipBottomSheet: isOpen,
        handleOpenConfirmSkip: () => setIsOpen(true),
        handleCloseConfirmSkip: () => setIsOpen(false),
      }}
    >
      {children}
    </ConfirmSkipContext>
  );
}

export function useConfirmSkip(): ConfirmSkip {
  const confirmSkip = use(ConfirmSkipContext);
  if (!confirmSkip) throw new Error('useConfirmSkip must be used within a ConfirmSkipProvider');
  return confirmSkip;
}
