import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewErrorEvent } from 'react-native-webview/lib/WebViewTypes';
import { useAccount } from '../../account/useAccount';
import { FailedPage } from './FailedPage';
import { handleNonWebLink } from './handleNonWebLink';

export interface WebViewProps {
  url: string;
  /** Sent with the request for `url`. Later ones wait until the page is opened again. */
  headers?: Record<string, string>;
  /** Asked before the page itself, not a frame in it, goes to another address; false keeps it where it is. */
  mayOpen?: (url: string) => boolean;
  /**
   * A text that a page posts to the app, and the URL of that page: it may have left the first one's host.
   * Android gives only the origin, without a trailing slash.
   */
  onMessage?: (text: string, pageUrl: string) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A web page inside a screen. Links that ask for a new window open in the same place. */
export function WebView({ url, headers, mayOpen, onMessage, onLoad, onError, style, testID }: WebViewProps) {
  const [{ attempt, ...source }, setPage] = useState({ attempt: 1, uri: url, headers });
  // For other headers alone, such as a renewed token, the page would load anew and lose what the user has typed.
  if (source.uri !== url) setPage({ attempt, uri: url, headers });
  const account = useAccount();
  const loaded = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Android reports a page that fails as loaded first, and at once as failed.
  const followLoad = () => {
    loaded.current = setTimeout(() => onLoad?.());
  };
  const followError = ({ nativeEvent }: WebViewErrorEvent) => {
    clearTimeout(loaded.current);
    onError?.(nativeEvent.description);
  };

  // Android asks only for the page itself, and leaves `isTopFrame` out.
  const mayLoad = ({ url: requested, isTopFrame }: { url: string; isTopFrame?: boolean }) =>
    !handleNonWebLink(requested) && (isTopFrame === false || (mayOpen?.(requested) ?? true));

  // Another view for each attempt: a mere reload would leave out the headers.
  const reopen = () => setPage({ attempt: attempt + 1, uri: url, headers });

  return (
    <NativeWebView
      key={attempt}
      source={source}
      originWhitelist={['*']}
      // Cookies would sign the next user in as the last one. Android clears only those of the view's profile, and keeps
      // what else its pages have stored.
      incognito
      profile={`attendee ${account.status === 'user' ? account.id : 'guest'}`}
      setSupportMultipleWindows={false}
      startInLoadingState
      renderError={() => <FailedPage onRetry={reopen} />}
      // The system ends a page in the background when it needs the memory, and leaves a blank view.
      onContentProcessDidTerminate={reopen}
      onRenderProcessGone={reopen}
      nestedScrollEnabled
      onShouldStartLoadWithRequest={mayLoad}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url))}
      onLoad={followLoad}
      onError={followError}
      style={style}
      testID={testID}
    />
  );
}
