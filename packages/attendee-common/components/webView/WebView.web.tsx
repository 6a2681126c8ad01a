import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { type FrameMessage, requireSimulatedDevice } from '../../device/simulatedDevice';
import { FailedPage } from './FailedPage';
import { handleNonWebLink } from './handleNonWebLink';
import type { WebViewProps } from './WebView';

/**
 * A browser's frame can neither send headers nor ask before it goes elsewhere. So each page is fetched here, under
 * the rules of a phone's web view, and the frame shows what came back.
 */
export function WebView({ url, headers, mayOpen, onMessage, onLoad, onError, style, testID }: WebViewProps) {
  const frame = useRef<Frame>(null);
  const [page, setPage] = useState<Page>();
  const [hasFailed, setFailed] = useState(false);
  const latestVisit = useRef(0);

  async function open(address: string, withHeaders?: Record<string, string>) {
    const visit = ++latestVisit.current;
    try {
      const opened = await fetchPage(address, withHeaders, mayOpen);
      if (visit !== latestVisit.current) return;
      if (opened) setPage({ ...opened, visit });
    } catch (error) {
      if (visit !== latestVisit.current) return;
      setFailed(true);
      onError?.(String(error));
    }
  }

  function openFromStart() {
    setFailed(false);
    open(url, headers);
  }

  const openFirst = useEffectEvent(openFromStart);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another page
  useEffect(() => openFirst(), [url]);

  const hear = useEffectEvent(({ data, source }: FrameEvent) => {
    if (!page || source !== frame.current?.contentWindow) return;
    if (data.type === 'navigate') {
      if (!handleNonWebLink(data.url)) open(data.url);
    } else onMessage?.(data.data, Platform.OS === 'android' ? new URL(page.url).origin : page.url);
  });
  useEffect(() => {
    const listener = (event: FrameEvent) => hear(event);
    browser.addEventListener('message', listener);
    return () => browser.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[styles.view, style]} testID={testID}>
      {page ? (
        <iframe
          key={page.visit}
          ref={frame}
          title={page.url}
          srcDoc={page.html}
          sandbox="allow-scripts allow-forms"
          style={{ border: 0, flex: 1 }}
          onLoad={onLoad}
        />
      ) : (
        <ActivityIndicator />
      )}
      {hasFailed && <FailedPage onRetry={openFromStart} />}
    </View>
  );
}

interface Page {
  url: string;
  html: string;
  visit: number;
}

/** Nothing where the address, or one that it leads on to, may not be opened. */
async function fetchPage(
  address: string,
  headers: WebViewProps['headers'],
  mayOpen: WebViewProps['mayOpen'],
): Promise<Omit<Page, 'visit'> | undefined> {
  if (mayOpen && !mayOpen(address)) return undefined;
  const response = await fetch(address, { headers, redirect: 'manual' } as RequestInit);
  const location = response.headers.get('location');
  if (location) return fetchPage(new URL(location, address).href, headers, mayOpen);
  return { url: address, html: requireSimulatedDevice().framePage(await response.text(), address) };
}

/** The little that is needed of the browser, whose types the app's own code does without. */
interface Frame {
  contentWindow: unknown;
}
interface FrameEvent {
  data: FrameMessage;
  source: unknown;
}
const browser = globalThis as unknown as {
  addEventListener(type: 'message', listener: (event: FrameEvent) => void): void;
  removeEventListener(type: 'message', listener: (event: FrameEvent) => void): void;
};

const styles = StyleSheet.create({
  view: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
});
