import { SheetHeader, useAuth, useT, WebView, withQuery } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  View,
} from 'pellucine';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { getQuorviaBaseUrl } from '../../data/environment/environments';
import { useEnvironment } from '../../data/session/TicketsConfigProvider';
import { logAction } from '../../telemetry/devTracker';

interface Props {
  order_id: string;
  event_id: string;
  /** Opens and closes the sheet at each change. */
  show: boolean;
  setShow?: (show: boolean) => void;
  /** Everything has been answered. */
  postCheckoutDone: () => void;
}

/** What the organizer wants to know before the tickets are handed out. A web page asks it. */
export function PostCheckoutQuestionsDialog({ order_id, event_id, show, setShow, postCheckoutDone }: Props) {
  const t = useT();
  const { height } = useWindowDimensions();
  const webHost = getQuorviaBaseUrl(useEnvironment().environment);
  const { token } = useAuth();
  const title = t('Required information');
  const [isOpen, setIsOpen] = useState(show);

  useEffect(() => {
    setIsOpen(show);
    if (show) logAction('postcheckoutvisible');
  }, [show]);

  function close() {
    setIsOpen(false);
    setShow?.(false);
  }

  function handleMessage(text: string, pageUrl: string) {
    // The page may have led on to somebody else's.
    if (pageUrl !== webHost && !pageUrl.startsWith(`${webHost}/`)) return;
    if (!isOrderComplete(text)) return;
    close();
    logAction('postcheckoutsuccess');
    postCheckoutDone();
  }

  return (
    <Actionsheet isOpen={isOpen} onClose={close}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} px="$0">
        <ActionsheetDragIndicatorWrapper>
          <ActionsheetDragIndicator />
        </ActionsheetDragIndicatorWrapper>
        <View w="$full" px="$4" pb="$3">
          <SheetHeader title={title} />
        </View>
        {/* It shrinks above the keyboard, so that the page can scroll to its end. */}
        <View w="$full" flexShrink={1} style={{ height: height - 310 }}>
          <WebView
            // Opened before the host has the token, the page is the web site's sign-in.
            key={token ? 'user' : 'guest'}
            url={withQuery(`${webHost}/checkout-external`, {
              eid: event_id,
              order_id,
              my_order_flow: 1,
              initial_layout: 'vertical',
              is_app_rebrand_active: true,
            })}
            headers={token ? { Authorization: `Bearer ${token}` } : undefined}
            onMessage={handleMessage}
          />
        </View>
      </ActionsheetContent>
    </Actionsheet>
  );
}

function isOrderComplete(text: string): boolean {
  try {
    const messageName: unknown = JSON.parse(text)?.messageName;
    if (messageName === 'orderComplete') return true;
    console.log('Post-checkout message:', messageName);
  } catch (error) {
    logAction('postcheckoutfailure');
    console.error('Post-checkout message could not be parsed:', error);
  }
  return false;
}
