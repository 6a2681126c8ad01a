import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { BackHandler, StyleSheet, View } from 'react-native';
import { LayerPlace } from './LayerHost.web';
import type { LayerProps } from './LayerProps';

/** What `Layer.tsx` describes, in a browser: the React subtree is drawn in the root's place for layers. */
export function Layer(props: LayerProps) {
  const place = use(LayerPlace);
  return place ? createPortal(<OpenLayer {...props} />, place as unknown as PageElement) : null;
}

function OpenLayer({ children, onRequestClose, returnFocusTo }: LayerProps) {
  const box = useRef<View>(null);
  useModality(box, onRequestClose, returnFocusTo);
  return (
    // React hands events on to the place that declares the layer, where a button may be waiting for a click.
    <View
      ref={box}
      style={StyleSheet.absoluteFill}
      {...{ tabIndex: -1, onClick: keepHere, onKeyDown: keepHere }}
    >
      {children}
    </View>
  );
}

const keepHere = (event: { stopPropagation(): void }) => event.stopPropagation();

/** Open layers, the topmost last. Only that one is there for keys, pointers and screen readers. */
const openLayers: PageElement[] = [];

function useModality(
  box: RefObject<View | null>,
  onRequestClose: () => void,
  origin: LayerProps['returnFocusTo'],
) {
  const requestClose = useEffectEvent(onRequestClose);

  useEffect(() => {
    const layer = box.current as unknown as PageElement;
    const place = layer.parentElement;
    const before = document.activeElement;
    openLayers.push(layer);
    leaveOnlyTopmost(place);
    if (!layer.contains(document.activeElement)) layer.focus();

    const onKeyDown = (event: KeyEvent) => {
      const isOnScreen = layer.getClientRects().length > 0;
      if (openLayers.at(-1) !== layer || !isOnScreen) return;
      if (event.key === 'Tab') keepFocusInside(layer, event);
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      requestClose();
    };
    document.addEventListener('keydown', onKeyDown, true);
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose();
      return true;
    });

    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      back.remove();
      openLayers.splice(openLayers.indexOf(layer), 1);
      leaveOnlyTopmost(place);
      ((origin?.current as unknown as PageElement) ?? before)?.focus();
    };
  }, [box, origin]);
}

function leaveOnlyTopmost(place: PageElement | null) {
  const top = openLayers.at(-1);
  for (const layer of openLayers) setWithinReach(layer, layer === top);
  for (let content = place?.previousElementSibling; content; content = content.previousElementSibling) {
    setWithinReach(content, !openLayers.some(layer => layer.parentElement === place));
  }
}

function setWithinReach(element: PageElement, isWithinReach: boolean) {
  element.inert = !isWithinReach;
  if (isWithinReach) element.removeAttribute('aria-hidden');
  else element.setAttribute('aria-hidden', 'true');
}

function keepFocusInside(layer: PageElement, event: KeyEvent) {
  const stops = [
    ...layer.querySelectorAll('a[href], button, input, textarea, select, [tabindex="0"]'),
  ].filter(stop => !stop.matches(':disabled, [tabindex="-1"]'));
  const current = document.activeElement;
  const isInside = current !== layer && layer.contains(current);
  const [leaving, entering] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (isInside && current !== leaving) return;
  event.preventDefault();
  (entering ?? layer).focus();
}

/** The little that is needed of a page; the app's own code is checked without the browser's types. */
interface PageElement {
  inert: boolean;
  parentElement: PageElement | null;
  previousElementSibling: PageElement | null;
  setAttribute(name: string, value: string): void;
  removeAttribute(name: string): void;
  getClientRects(): { length: number };
  contains(other: PageElement | null): boolean;
  focus(): void;
  matches(selector: string): boolean;
  querySelectorAll(selector: string): Iterable<PageElement>;
}

interface KeyEvent {
  key: string;
  shiftKey: boolean;
  preventDefault(): void;
  stopPropagation(): void;
}

declare const document: {
  activeElement: PageElement | null;
  addEventListener(type: 'keydown', listener: (event: KeyEvent) => void, capture: boolean): void;
  removeEventListener(type: 'keydown', listener: (event: KeyEvent) => void, capture: boolean): void;
};
