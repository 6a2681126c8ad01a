/** The mouse presses what it came down on, as a finger does. Left to itself, a browser presses what lies there by the release. */
export function holdPressedElement() {
  const hold = ({ target, pointerId, pointerType }: PointerEvent) => {
    // In a text field the release sets the caret.
    if (pointerType !== 'mouse' || !(target instanceof Element) || target.matches('input, textarea')) return;
    target.setPointerCapture(pointerId);
    addEventListener('pointermove', () => target.releasePointerCapture(pointerId), { once: true });
  };
  addEventListener('pointerdown', hold, { capture: true });
}
