/*
 * Shows the last step of a change: the old and the new summary, the costs, and a button that
 * starts the transfer. The route's parameters are spread into the inner view, which passes them on
 * to the summaries, the cost table and the request. A press runs the request, and its result
 * either closes the flow or opens a redirect link. While a payment may be under way, a separate
 * hook looks at the order and leaves once the ticket has changed.
 */
import { type ScreenText, useMixedLinkTo, useOneAtATime, useT } from 'attendee-common';
import { useEffect } from 'react';
import type { ChangesRoutes, ChangesScreenProps } from '../ChangesRoutes';
import { isRefusal, TICKET_HAS_CHANGED } from '../data/transfers/failures';
import { useStartTransfer } from '../data/transfers/useStartTransfer';
import { ChangesSafeAreaView, FlowAlert, NavigationButton } from '../screenKit/flowKit';
import { ScreenContent } from '../screenKit/ScreenContent';
import { ScreenHeader } from '../screenKit/ScreenHeader';
import { Text } from '../screenKit/texts';
import { onTransferAttempt, onTransferConfirmed, openedReviewChanges } from '../telemetry/analytics';
import { useRegisterScreenTTI } from '../telemetry/traces';
import { SummaryView } from './SummaryView';
import { TransferCost } from './TransferCost';
import { useLeaveFlow, useLeaveOncePaid } from './useLeaveOncePaid';

export function ReviewChanges({ route }: ChangesScreenProps<'ReviewChanges'>) {
  return (
    <ChangesSafeAreaView>
      <ReviewChangesScreenView {...route.params} />
    </ChangesSafeAreaView>
  );
}

function ReviewChangesScreenView(props: ChangesRoutes['ReviewChanges']) {
  const { process, moreExpensive, originalTicket, from, to, costs, transferParams } = props;
  const t = useT();
  const linkTo = useMixedLinkTo();
  const leaveFlow = useLeaveFlow();
  const { execute, loading, error, mayBePaid } = useStartTransfer(originalTicket, redirectUrl => {
    // Without a redirect URL there is no page to open, so the flow closes and no confirmation
    // event is sent.
    if (!redirectUrl) return leaveFlow();
    onTransferConfirmed(process, moreExpensive);
    linkTo(redirectUrl);
  });

  // Sent again only if one of the two values changes. The call returns nothing, so the effect has
  // no cleanup.
  useEffect(() => openedReviewChanges(process, moreExpensive), [process, moreExpensive]);
  useRegisterScreenTTI('ReviewChanges');

  // The attempt is logged before the request, so a failing one counts too, and so does each retry.
  const [start, isStarting] = useOneAtATime(async () => {
    onTransferAttempt(process, moreExpensive);
    await execute(transferParams);
  });
  // `isStarting` makes the hook drop its running checks, so that the flow isn't closed in the
  // middle of a new start.
  useLeaveOncePaid(originalTicket, mayBePaid, isStarting);

  return (
    <>
      <ScreenHeader title={t('Review changes')} />
      <ScreenContent
        gap={24}
        footer={
          <NavigationButton
            notice={
              (error && <FlowAlert text={failureText(error, mayBePaid, t)} />) ||
              (mayBePaid && (
                <Text size="sm">
                  {t('Already paid or confirmed? Your ticket may take a few minutes to change.')}
                </Text>
              ))
            }
            text={error ? t('Retry') : t('Continue')}
            loading={loading}
            onPressed={start}
          />
        }
      >
        <SummaryView {...from} />
        <SummaryView {...to} />
        <TransferCost {...costs} />
      </ScreenContent>
    </>
  );
}

/**
 * The order of the cases matters. A changed ticket comes first, as it can't be retried from here.
 * A possible payment comes before a refusal, because after it no text may promise that the ticket
 * is unchanged. With `mayBePaid` true, even a refusal reads "Your change may have gone through".
 */
function failureText(error: unknown, mayBePaid: boolean, t: ScreenText) {
  if (error === TICKET_HAS_CHANGED)
    return t('Your ticket has changed since. Go back to your tickets and select it again.');
  if (mayBePaid) return t('Something went wrong. Your change may have gone through.');
  return isRefusal(error)
    ? t("Your ticket hasn't been changed. The price may be different now: go back and select it again.")
    : t("Something went wrong. Your ticket hasn't been changed.");
}
