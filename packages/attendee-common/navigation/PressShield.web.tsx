import { type MouseEvent, type ReactNode, useRef } from 'react';
import { useScreenChanges } from './useScreenChanges';

/** A browser's buttons act on clicks, which no responder can take. As on a phone, the screen can be scrolled. */
export function PressShield({ children }: { children: ReactNode }) {
  const shield = useRef<HTMLDivElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useScreenChanges(pauseMs => {
    const element = shield.current as unknown as PageElement;
    element.toggleAttribute(RAISED, true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => element.toggleAttribute(RAISED, false), pauseMs);
  });

  function keepPress(event: MouseEvent) {
    const isFromKeyboard = event.detail === 0;
    if (isFromKeyboard || !(event.currentTarget as unknown as PageElement).hasAttribute(RAISED)) return;
    event.preventDefault();
    event.stopPropagation();
  }

  return (
    <div ref={shield} style={{ display: 'contents' }} onClickCapture={keepPress}>
      {children}
    </div>
  );
}

/** Journeys wait until no screen has it. */
const RAISED = 'data-takes-no-presses';

interface PageElement {
  hasAttribute(name: string): boolean;
  toggleAttribute(name: string, isThere: boolean): void;
}
