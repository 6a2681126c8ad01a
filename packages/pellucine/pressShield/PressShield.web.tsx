import { type MouseEvent, useImperativeHandle, useRef } from 'react';
import { PressShieldContext, type PressShieldProps } from './PressShieldProps';

/** A browser's buttons act on clicks, which no responder can take. As on a phone, the children can be scrolled. */
export function PressShield({ ref, children }: PressShieldProps) {
  const box = useRef<HTMLDivElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      raise(milliseconds) {
        const element = box.current as unknown as PageElement;
        element.toggleAttribute(RAISED, true);
        clearTimeout(timer.current);
        timer.current = setTimeout(() => element.toggleAttribute(RAISED, false), milliseconds);
      },
    }),
    [],
  );

  function keepPress(event: MouseEvent) {
    const isFromKeyboard = event.detail === 0;
    if (isFromKeyboard || !(event.currentTarget as unknown as PageElement).hasAttribute(RAISED)) return;
    event.preventDefault();
    event.stopPropagation();
  }

  return (
    <div ref={box} style={{ display: 'contents' }} onClickCapture={keepPress}>
      <PressShieldContext value={ref}>{children}</PressShieldContext>
    </div>
  );
}

/** Journeys wait until nothing in sight has it. */
const RAISED = 'data-takes-no-presses';

interface PageElement {
  hasAttribute(name: string): boolean;
  toggleAttribute(name: string, isThere: boolean): void;
}
