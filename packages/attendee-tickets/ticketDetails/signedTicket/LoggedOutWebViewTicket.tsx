import { useAuth, useFeatureFlag, useMixedLinkTo, useT, WebView, withQuery } from 'attendee-common';
import { useState } from 'react';
import { Platform } from 'react-native';
import { ErrorScreen } from '../../screenFrame/ErrorScreen';
import { HeaderNavigation } from '../../screenFrame/HeaderNavigation';
import { leaveTicket } from '../../screenFrame/leaveTicket';
import type { TicketsScreenProps } from '../../TicketsRoutes';
import { reportLoadError, reportLoaded, reportMessage, reportSigninRedirect } from './pageReports';

interface Props {
  /** See `signedTicketAddress`. */
  url: string;
  orderId: string;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
  /** The web site says that the tickets belong to another account than the user's. */
  onOtherAccount?: () => void;
}

/** The tickets of a signed link, as the web site shows them. Its sign-in page never opens here: the app has its own. */
export function LoggedOutWebViewTicket({ url, orderId, navigation, onOtherAccount }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { loggedIn } = useAuth();
  const withAuth0 = useAuth0MobileLogin();
  const [otherAccount, setOtherAccount] = useState<string>();

  function mayOpen(requested: string) {
    if (!requested.includes('/signin/')) return true;
    const maskedEmail = /recipient=([^&\s]+)/.exec(requested)?.[1] ?? 'unknown';
    reportSigninRedirect(requested, loggedIn, maskedEmail);
    if (loggedIn) {
      setOtherAccount(maskedEmail);
      onOtherAccount?.();
    } else {
      linkTo('/signin');
      // Without the signature the ticket of whoever signs in is shown.
      navigation.replaceParams({ order_id: orderId });
    }
    return false;
  }

  if (otherAccount !== undefined) {
    return (
      <ErrorScreen
        navigation={{ goBack: () => leaveTicket(navigation) }}
        showHeader
        centerContent
        showSignOutButton
        // Whoever has signed out, and then closed the sign-in, is still asked to sign in.
        retry={loggedIn ? undefined : () => linkTo('/signin')}
        title={t('Your tickets are safe', { _context: 'Text for error screen' })}
        description={t(
          "The tickets you're trying to access are in another account. Please sign out and sign in with {maskedEmail} to view your tickets.",
          { maskedEmail: otherAccount, _context: 'Error shown when the user opens a ticket of another user' },
        )}
      />
    );
  }
  return (
    <HeaderNavigation navigateTo={() => navigation.popTo('MyTickets')} scrollable={false}>
      <WebView
        url={withAuth0 ? withQuery(url, { enable_auth0_mobile_login: true }) : url}
        headers={getHeaders()}
        mayOpen={mayOpen}
        onMessage={text => reportMessage(url, text)}
        onLoad={() => reportLoaded(url)}
        onError={description => reportLoadError(url, description)}
      />
    </HeaderNavigation>
  );
}

/** Whether the web site signs people in the new way. Despite its key the flag counts on every platform. */
const useAuth0MobileLogin = () =>
  useFeatureFlag({ flagKey: 'enable_auth0_mobile_login_ios', defaultValue: false });

const getHeaders = () => ({
  'X-Quorvia-App': 'attendee-app',
  'X-Quorvia-Flow': 'logged-out-ticket-access',
  'X-Quorvia-Client': Platform.OS === 'ios' ? 'ios' : 'android',
});
