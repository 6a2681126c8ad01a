const DRAG_THRESHOLD = 10;
/** A pager turns the page once it was dragged by this fraction of its width. */
const PAGE_THRESHOLD = 0.2;

/** Lets the mouse drag horizontal lists and pagers, which a browser scrolls only by touch or trackpad. */
export function enableMouseSwipes() {
  addEventListener('pointerdown', down => {
    if (down.pointerType !== 'mouse' || down.button !== 0) return;
    const scroller = down.composedPath().find(scrollsHorizontally);
    if (scroller) followDrag(scroller, down);
  });
}

function scrollsHorizontally(target: EventTarget): target is HTMLElement {
  return (
    target instanceof HTMLElement &&
    target.scrollWidth > target.clientWidth &&
    ['auto', 'scroll'].includes(getComputedStyle(target).overflowX)
  );
}

function followDrag(scroller: HTMLElement, down: PointerEvent) {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  const start = scroller.scrollLeft;
  const isPager = getComputedStyle(scroller).scrollSnapType.startsWith('x');
  let isDragging = false;

  function move({ clientX, clientY }: PointerEvent) {
    const distance = down.clientX - clientX;
    if (!isDragging && Math.abs(clientY - down.clientY) > Math.max(DRAG_THRESHOLD, Math.abs(distance)))
      return listening.abort();
    isDragging ||= Math.abs(distance) > DRAG_THRESHOLD;
    if (!isDragging) return;
    // Snapping would pull the pager back after every step.
    scroller.style.scrollSnapType = 'none';
    scroller.scrollLeft = start + distance;
    getSelection()?.removeAllRanges();
  }

  function release() {
    listening.abort();
    if (!isDragging) return;
    suppressClick();
    if (isPager) scroller.scrollLeft = nextPageOffset(start, scroller);
    scroller.style.scrollSnapType = '';
  }

  addEventListener('pointermove', move, options);
  addEventListener('pointerup', release, options);
  addEventListener('pointercancel', release, options);
  addEventListener('dragstart', event => event.preventDefault(), options);
}

/** The browser follows the release with a click on whatever was dragged. */
function suppressClick() {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  addEventListener('click', event => event.stopPropagation(), { ...options, once: true });
  addEventListener('pointerdown', () => listening.abort(), options);
  addEventListener('keydown', () => listening.abort(), options);
}

function nextPageOffset(start: number, { scrollLeft, clientWidth }: HTMLElement) {
  const dragged = (scrollLeft - start) / clientWidth;
  const step = Math.abs(dragged) > PAGE_THRESHOLD ? Math.sign(dragged) : 0;
  return (Math.round(start / clientWidth) + step) * clientWidth;
}
