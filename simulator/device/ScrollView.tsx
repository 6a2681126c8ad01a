/*
 * Chooses a scroll implementation from the props and hands everything else on to it. Vertical
 * paging or snapping goes to the pager, a given start offset to a wrapper that scrolls before
 * painting, and a request for keyboard room, on iOS, to a wrapper that follows the keyboard's
 * state. What remains gets the plain web scroll view. The first match wins, so the behaviours
 * don't combine. Both wrappers keep their own ref to the element and pass it on to the caller's
 * ref.
 */
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView as NativeWebScrollView } from 'react-native-web';
import { Keyboard, keyboardShown } from './keyboard';
import { phonePlatform } from './phone';
import { VerticalPager } from './VerticalPager';

type Props = ScrollViewProps & { ref?: Ref<unknown> };

const WebScrollView = NativeWebScrollView as unknown as (props: Props) => ReactNode;

/** With `automaticallyAdjustKeyboardInsets`, which only iOS knows, it makes room for the keyboard. */
export function ScrollView({ automaticallyAdjustKeyboardInsets, ...props }: Props) {
  if (!props.horizontal && (props.pagingEnabled || props.snapToInterval)) return <VerticalPager {...props} />;
  // This comes before the keyboard case, so a view with an offset takes this path even when it
  // asks for keyboard insets.
  if (props.contentOffset) return <ScrollViewWithOffset {...props} />;
  return automaticallyAdjustKeyboardInsets && phonePlatform === 'ios' ? (
    <KeyboardAwareScrollView {...props} />
  ) : (
    <WebScrollView {...props} />
  );
}

/** Shows its first frame at `contentOffset`. */
function ScrollViewWithOffset({ ref, contentOffset, ...props }: Props) {
  const element = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => element.current);

  // A layout effect runs before the browser paints, so no frame shows at zero. The dependency is
  // compared by identity: a new object with the same x scrolls again.
  useLayoutEffect(() => {
    if (element.current && contentOffset) element.current.scrollLeft = contentOffset.x;
  }, [contentOffset]);

  return <WebScrollView {...props} ref={element} />;
}

/** Its content can be scrolled above the keyboard, and a focused field that the keyboard covers comes into view. */
function KeyboardAwareScrollView({ ref, ...props }: Props) {
  const element = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => element.current);
  // The snapshot is the number and not the metrics object, which is new on each call and would
  // make React render without end. It is undefined while the keyboard is hidden.
  const keyboardTop = useSyncExternalStore(keyboardShown.subscribe, () => Keyboard.metrics()?.screenY);

  useEffect(() => {
    const scroller = element.current;
    const content = scroller?.firstElementChild;
    if (!scroller || !(content instanceof HTMLElement) || keyboardTop === undefined) return undefined;
    const coveredHeight = (covered: Element) =>
      Math.max(0, covered.getBoundingClientRect().bottom - keyboardTop);
    // With the scroller's bottom at 800 and the keyboard's top at 509, the border is 291px high.
    content.style.borderBottom = `${coveredHeight(scroller)}px solid transparent`;
    const field = document.activeElement;
    // This has to follow the border, because the browser limits scrollTop to the height of the
    // content. A field that ends at 600 over a keyboard at 509 moves up by 91.
    if (field && scroller.contains(field)) scroller.scrollTop += coveredHeight(field);
    return () => {
      content.style.borderBottom = '';
    };
  }, [keyboardTop]);

  return <WebScrollView {...props} ref={element} />;
}
