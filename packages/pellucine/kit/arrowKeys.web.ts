/** In a browser the arrow keys choose the next or previous radio button of a group. */
export const arrowKeys = { onKeyDown };

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

function onKeyDown(event: KeyEvent) {
  const step = steps[event.key];
  const radios = [...event.currentTarget.querySelectorAll('[role="radio"]:not([aria-disabled="true"])')];
  const current = radios.indexOf(event.target);
  if (!step || current < 0) return;
  const next = radios[(current + step + radios.length) % radios.length];
  next?.focus();
  next?.click();
  event.preventDefault();
}

interface PageElement {
  querySelectorAll(selector: string): Iterable<PageElement>;
  focus(): void;
  click(): void;
}

interface KeyEvent {
  key: string;
  currentTarget: PageElement;
  target: PageElement;
  preventDefault(): void;
}
