import { useEffect, useRef } from 'react';

/** In a browser the arrow keys, Home, End and typing find an item, and Enter or Space chooses it. */
export function useMenuKeys() {
  const menu = useRef<PageElement>(null);

  useEffect(() => {
    const openedByKey = document.activeElement?.matches(':focus-visible');
    const first = menu.current && itemsOf(menu.current)[0];
    // The sheet is still below the screen, and the browser would scroll there.
    ((openedByKey && first) || menu.current)?.focus({ preventScroll: true });
  }, []);

  return { ref: menu, tabIndex: -1, onKeyDown };
}

let typed = { text: '', at: 0 };

function onKeyDown(event: KeyEvent) {
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  const items = itemsOf(event.currentTarget);
  const current = items.indexOf(document.activeElement as PageElement);
  if (event.key === ' ') items[current]?.click();
  else if (event.key.length === 1) itemStartingWith(event.key, items, current)?.focus();
  else {
    const steps: Record<string, number | undefined> = {
      ArrowDown: current + 1,
      ArrowUp: current < 0 ? -1 : current - 1,
      Home: 0,
      End: -1,
    };
    const next = steps[event.key];
    if (next === undefined) return;
    items.at(next % items.length)?.focus();
  }
  event.preventDefault();
}

/** Letters in quick succession make a word; a single one goes on to the next item. */
function itemStartingWith(letter: string, items: PageElement[], current: number) {
  const isNewWord = Date.now() - typed.at > 700;
  typed = { text: (isNewWord ? '' : typed.text) + letter.toLowerCase(), at: Date.now() };
  const start = isNewWord ? current + 1 : Math.max(current, 0);
  return [...items.slice(start), ...items.slice(0, start)].find(item =>
    (item.ariaLabel ?? item.textContent).trim().toLowerCase().startsWith(typed.text),
  );
}

const itemsOf = (menu: PageElement) => [...menu.querySelectorAll('[tabindex="0"]')];

interface PageElement {
  ariaLabel: string | null;
  textContent: string;
  querySelectorAll(selector: string): Iterable<PageElement>;
  matches(selector: string): boolean;
  focus(options?: { preventScroll: boolean }): void;
  click(): void;
}

interface KeyEvent {
  key: string;
  ctrlKey: boolean;
  metaKey: boolean;
  altKey: boolean;
  currentTarget: PageElement;
  preventDefault(): void;
}

declare const document: { activeElement: PageElement | null };
