import { trackEvent } from '../../telemetry/analytics';
import { logAction } from '../../telemetry/devTracker';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { LogActions } from '../../telemetry/LogActions';

/**
 * What logs and analytics are told about the signed ticket page. Its signature opens the tickets, so they get
 * addresses without their query, and texts from the page without the signature.
 */
export const reportLoaded = (pageUrl: string) => {
  const url = withoutQuery(pageUrl);
  logAction(LogActions.WebViewLoaded, { url });
  trackEvent({ action: HEAP_EVENTS.LOTA_WEBVIEW_LOADED, params: { url } });
};

export const reportLoadError = (pageUrl: string, description: string) => {
  const failure = { message: withoutSignature(description, pageUrl), url: withoutQuery(pageUrl) };
  logAction(LogActions.WebViewLoadError, failure);
  trackEvent({ action: HEAP_EVENTS.LOTA_WEBVIEW_LOAD_ERROR, params: failure });
};

export const reportMessage = (pageUrl: string, text: string) => {
  const label = text.includes('error') ? LogActions.WebViewError : LogActions.WebViewMessage;
  logAction(label, { message: withoutSignature(text, pageUrl), url: withoutQuery(pageUrl) });
};

export const reportSigninRedirect = (signInUrl: string, loggedIn: boolean, maskedEmail: string) => {
  const url = withoutQuery(signInUrl);
  logAction(LogActions.WebViewSigninRedirect, { url, loggedIn, maskedEmail });
  trackEvent({
    action: HEAP_EVENTS.LOTA_WEBVIEW_SIGNIN_REDIRECT,
    params: { url, 'Logged In': String(loggedIn), qvMaskedEmail: maskedEmail },
  });
};

const withoutQuery = (url: string) => url.replace(/[?#].*/s, '');

/** A page may post its own address, as it stands or packed into another one. */
function withoutSignature(text: string, pageUrl: string) {
  const inAddress = /[?&]sig=([^&#]+)/.exec(pageUrl)?.[1];
  if (!inAddress) return text;
  return [encodeURIComponent(inAddress), inAddress, decodeURIComponent(inAddress)].reduce(
    (rest, signature) => rest.replaceAll(signature, '…'),
    text,
  );
}
