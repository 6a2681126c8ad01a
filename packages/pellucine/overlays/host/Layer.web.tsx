import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { usePresence } from '../Presence';
import { LayerArea } from './LayerArea';
import { LayerPlace } from './LayerHost.web';
import type { LayerProps } from './LayerProps';
import { useFocusReturn } from './useFocusReturn';

/** What `Layer.tsx` describes, in a browser: the React subtree is drawn in the root's place for layers. */
export function Layer(props: LayerProps) {
  const place = use(LayerPlace);
  return place ? createPortal(<OpenLayer {...props} />, place as unknown as PageElement) : null;
}

function OpenLayer({ children, onRequestClose, ...focusReturn }: LayerProps) {
  const box = useRef<ViewInstance>(null);
  const { isThere } = usePresence();
  useModality(box, onRequestClose);
  useFocusReturn(focusReturn, element => {
    const isTaken = document.activeElement !== document.body;
    // The screen may have scrolled to what came of the sheet. As on a phone, the focus leaves it there.
    if (!isTaken) (element as unknown as PageElement).focus({ preventScroll: true });
  });
  return (
    // React hands events on to the place that declares the layer, where a button may be waiting for a click.
    <View
      ref={box}
      style={[styles.layer, !isThere && styles.away]}
      {...{ tabIndex: -1, onClick: keepHere, onKeyDown: keepHere }}
    >
      <LayerArea>{children}</LayerArea>
    </View>
  );
}

const styles = StyleSheet.create({
  // The layer has the focus only until the first step into it.
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  away: { display: 'none' },
});

const keepHere = (event: { stopPropagation(): void }) => event.stopPropagation();

/** Open layers, later ones above. In each place only the topmost is there for keys, pointers and screen readers. */
const openLayers: PageElement[] = [];

const topmostIn = (place: PageElement | null) =>
  openLayers.filter(layer => layer.parentElement === place).at(-1);

function useModality(box: RefObject<ViewInstance | null>, onRequestClose: () => void) {
  const { isShown } = usePresence();
  const requestClose = useEffectEvent(onRequestClose);

  useEffect(() => {
    if (!isShown) return;
    const layer = box.current as unknown as PageElement;
    const place = layer.parentElement;
    openLayers.push(layer);
    leaveOnlyTopmost(place);
    if (!layer.contains(document.activeElement)) layer.focus();

    // A root that the host has put in the background is inert, with its layers.
    const isOnTop = () => topmostIn(place) === layer && !layer.closest('[inert]');
    const onKeyDown = (event: KeyEvent) => {
      if (!isOnTop()) return;
      if (event.key === 'Tab') keepFocusInside(layer, event);
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      // Tells the simulator's back button that the press is taken.
      event.preventDefault();
      requestClose();
    };
    document.addEventListener('keydown', onKeyDown, true);

    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      openLayers.splice(openLayers.indexOf(layer), 1);
      setWithinReach(layer, false);
      leaveOnlyTopmost(place);
    };
  }, [isShown, box]);
}

function leaveOnlyTopmost(place: PageElement | null) {
  const top = topmostIn(place);
  for (const layer of openLayers) if (layer.parentElement === place) setWithinReach(layer, layer === top);
  for (let content = place?.previousElementSibling; content; content = content.previousElementSibling) {
    setWithinReach(content, !top);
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
  closest(selector: string): PageElement | null;
  contains(other: PageElement | null): boolean;
  focus(options?: { preventScroll: boolean }): void;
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
  body: PageElement;
  addEventListener(type: 'keydown', listener: (event: KeyEvent) => void, capture: boolean): void;
  removeEventListener(type: 'keydown', listener: (event: KeyEvent) => void, capture: boolean): void;
};
