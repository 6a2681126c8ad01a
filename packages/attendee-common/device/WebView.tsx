import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { FailedPage } from './FailedPage';

export interface WebViewProps {
  url: string;
  /** Sent with the request for `url`. */
  headers?: Record<string, string>;
  /** Asked before the page goes to another address; false keeps it where it is. */
  mayOpen?: (url: string) => boolean;
  /** A text that a page posts to the app, and the address of that page: it may have left the first one's host. */
  onMessage?: (text: string, pageUrl: string) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A web page inside a screen. Links that ask for a new window open in the same place. */
export function WebView({ url, headers, mayOpen, onMessage, onLoad, onError, style, testID }: WebViewProps) {
  const [attempt, setAttempt] = useState(1);
  return (
    <NativeWebView
      // Another view for each: a mere reload would leave out the headers.
      key={attempt}
      source={{ uri: url, headers }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      startInLoadingState
      renderError={() => <FailedPage onRetry={() => setAttempt(attempt + 1)} />}
      nestedScrollEnabled
      onShouldStartLoadWithRequest={mayOpen && (request => mayOpen(request.url))}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url))}
      onLoad={onLoad && (() => onLoad())}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent.description))}
      style={style}
      testID={testID}
    />
  );
}
