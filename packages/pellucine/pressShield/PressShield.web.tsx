import { type PointerEvent, use, useImperativeHandle, useRef } from 'react';
import { type ChangeTimes, CONTENT_CHANGES, now, pressJudge } from './PressJudge';
import { PressShieldContext, type PressShieldProps } from './PressShieldProps';

/** What `PressShield.tsx` describes. A browser's buttons act on clicks, which no responder can take. */
export function PressShield({ ref, children }: PressShieldProps) {
  const box = useRef<HTMLDivElement>(null);
  const outermost = use(PressShieldContext) ?? ref;
  const changes = useRef<ChangeTimes>({});
  const pauses = useRef(0);

  useImperativeHandle(
    ref,
    () => ({
      contentChanged(change) {
        const element = box.current as unknown as PageElement;
        changes.current[change] = now();
        pauses.current++;
        element.toggleAttribute(PAUSED, true);
        setTimeout(() => {
          pauses.current--;
          element.toggleAttribute(PAUSED, pauses.current > 0);
        }, CONTENT_CHANGES[change].pauseMs);
      },
    }),
    [],
  );

  return (
    <div
      ref={box}
      style={{ display: 'contents' }}
      onPointerDownCapture={event => {
        isPressIgnored = pressJudge.ignores(touchOf(event), changes.current);
      }}
      onPointerUpCapture={event => pressJudge.end(touchOf(event))}
      onPointerCancelCapture={() => pressJudge.end()}
      onClickCapture={event => {
        const isFromKeyboard = event.detail === 0;
        if (isFromKeyboard || !isPressIgnored) return;
        event.preventDefault();
        event.stopPropagation();
      }}
    >
      <PressShieldContext value={outermost}>{children}</PressShieldContext>
    </div>
  );
}

/** Of the latest press: its click comes last. */
let isPressIgnored = false;

const touchOf = ({ nativeEvent }: PointerEvent) => {
  const { clientX, clientY, timeStamp } = nativeEvent as unknown as PagePointerEvent;
  return { x: clientX, y: clientY, time: timeStamp };
};

/** Journeys wait until nothing in sight has it: there are presses that it would take for a double tap. */
const PAUSED = 'data-takes-no-presses';

interface PageElement {
  toggleAttribute(name: string, isThere: boolean): void;
}

interface PagePointerEvent {
  clientX: number;
  clientY: number;
  timeStamp: number;
}
