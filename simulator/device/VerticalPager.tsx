import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-web';

type Props = ScrollViewProps & { ref?: Ref<unknown> };

const WebScrollView = ScrollView as unknown as (props: Props) => ReactNode;

/** A scroll that ends this far into a page turns it. */
const PAGE_THRESHOLD = 0.1;

/**
 * Pages as a phone does, where a browser would need an element for each page. It glides on to the next page when a scroll
 * ends between two, and reports the end of the momentum there.
 */
export function VerticalPager({
  ref,
  pagingEnabled: _,
  snapToInterval,
  onMomentumScrollEnd,
  ...props
}: Props) {
  const element = useRef<HTMLElement>(null);
  const restingPage = useRef(0);
  useImperativeHandle(ref, () => element.current);

  const settle = useEffectEvent((scroller: HTMLElement) => {
    const pageHeight = snapToInterval ?? scroller.getBoundingClientRect().height;
    const position = scroller.scrollTop / pageHeight;
    const page =
      position > restingPage.current
        ? Math.ceil(position - PAGE_THRESHOLD)
        : Math.floor(position + PAGE_THRESHOLD);
    const y = Math.min(page * pageHeight, scroller.scrollHeight - scroller.clientHeight);
    if (Math.abs(scroller.scrollTop - y) >= 1) {
      // React Native for Web replaces the element's `scrollTo` with its own.
      scroller.scroll({ top: y, behavior: 'smooth' });
      return;
    }
    restingPage.current = page;
    const contentSize = { width: scroller.scrollWidth, height: scroller.scrollHeight };
    onMomentumScrollEnd?.({ nativeEvent: { contentOffset: { x: 0, y }, contentSize } } as never);
  });

  useEffect(() => {
    const scroller = element.current;
    const listening = new AbortController();
    scroller?.addEventListener('scrollend', () => settle(scroller), { signal: listening.signal });
    return () => listening.abort();
  }, []);

  return <WebScrollView {...props} ref={element} />;
}
