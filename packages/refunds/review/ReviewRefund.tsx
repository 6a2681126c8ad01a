/*
 * Shows the whole refund request once more and sends it when the user confirms. ReviewRefund
 * checks that the route's params are complete and otherwise shows an error; Review then works with
 * fields that are certain to be there. Its submit hands the request to useConfirmRequest, which
 * reports loading and errors back and calls the callback that ends the flow. After an error the
 * same button sends the same request again.
 */
import { type ScreenText, useT } from 'attendee-common';
import { useEffect } from 'react';
import { View } from 'react-native';
import { isFailure } from '../data/refundService/handleError';
import { useGetPaymentMethod } from '../data/useGetPaymentMethod';
import type { RefundScreenProps } from '../RefundRoutes';
import type { IntegrableRefundProps, ReviewedRefund } from '../refundRecords';
import {
  Divider,
  ErrorScreen,
  FlowAlert,
  FlowColumn,
  NavigationBar,
  NavigationButton,
  RefundSafeAreaView,
} from '../screenKit/flowKit';
import { OrderHeader } from '../screenKit/OrderHeader';
import { SectionHeading } from '../screenKit/SectionHeading';
import { screenContent } from '../screenKit/screenContent';
import { Text } from '../screenKit/Text';
import {
  onGoBackFromReviewRefund,
  onReviewConfirmed,
  onReviewContinue,
  onReviewErrored,
  openedReviewRequest,
} from '../telemetry/analytics';
import { useRegisterScreenTTI } from '../telemetry/traces';
import { RefundRequestSummary } from './RefundRequestSummary';
import { useConfirmRequest } from './useConfirmRequest';

export function ReviewRefund({ route: { params }, navigation }: RefundScreenProps<'ReviewRefund'>) {
  useRegisterScreenTTI('ReviewRefund');
  useEffect(() => openedReviewRequest(), []);

  // Goes back a single screen, so the user can change the reason; only a confirmed request takes
  // the whole flow away.
  function goBack() {
    onGoBackFromReviewRefund();
    navigation.goBack();
  }

  // The check needs a refund, a reason and at least one selected ticket, so an empty selection
  // also leads to the error. It is shown without a retry, since trying again would not complete
  // the params.
  return (
    <RefundSafeAreaView>
      <NavigationBar navigateTo={goBack} />
      {isComplete(params) ? (
        <Review request={params} onDone={() => leaveFlow(navigation)} />
      ) : (
        <ErrorScreen error />
      )}
    </RefundSafeAreaView>
  );
}

/** An opener that skips the item selection may have failed to name the items. */
const isComplete = (props: IntegrableRefundProps): props is ReviewedRefund =>
  Boolean(props.refund && props.reason && props.selected?.length);

/**
 * Takes the flow out of the stack that hosts it, wherever the user is by then: they may have gone back, or left it, or a link
 * may have opened another ticket above it.
 */
function leaveFlow(navigation: RefundScreenProps<'ReviewRefund'>['navigation']) {
  // The parent's navigation object belongs to the route that holds the flow, and React Navigation
  // adds that route to the action as its source. With the hosting stack's key as the target, the
  // stack removes that very route and not whichever is on top. Without a parent nothing happens.
  navigation.getParent()?.dispatch(({ key }) => ({ type: 'GO_BACK', target: key }));
}

/**
 * A component of its own, so that its hooks run only for a complete request: hooks can't be called
 * conditionally inside ReviewRefund.
 */
function Review({ request, onDone }: { request: ReviewedRefund; onDone: () => void }) {
  const t = useT();
  const { order, event, policy, reason, payment, displaySummary, refund, selected } = request;
  // Empty while the lookup runs and when it yields nothing. The notice above the button then
  // leaves the method out, and the request can be sent all the same.
  const method = useGetPaymentMethod(order).response ?? '';
  const { execute, loading, error, notice } = useConfirmRequest(order, request, method, () => {
    // Reported before `onDone`, which removes this screen. As elsewhere in the flow, telemetry
    // learns whether there are details, not what they say.
    onReviewConfirmed(reason.id, reason.details !== '');
    onDone();
  });
  useEffect(() => {
    // Only a Failure has a message to report here; another kind of error still shows the alert and
    // turns the button into "Retry".
    if (isFailure(error)) onReviewErrored(error.message);
  }, [error]);

  function submit() {
    onReviewContinue();
    // The reason's id goes out in the type in which it came, number or text. The details are sent
    // even when they are empty.
    execute({ orderId: order, reason: reason.id, message: reason.details, items: selected });
  }

  return (
    <FlowColumn
      contentStyle={screenContent}
      footer={
        <NavigationButton
          notice={
            <>
              <Text size={13} secondary>
                {method
                  ? t(
                      'Funds will be transferred to the original payment method used - {method}. Once submitted a refund request cannot be canceled. ',
                      { method },
                    )
                  : t('Once submitted a refund request cannot be canceled.')}
              </Text>
              {error && <FlowAlert text={failureText(notice, t)} />}
            </>
          }
          text={error ? t('Retry') : t('Continue')}
          loading={loading}
          onPressed={submit}
        />
      }
    >
      <OrderHeader event={event} />
      <Divider />
      <InfoBlock title={t('Refund Policy')} subtitle={policy} />
      <InfoBlock title={t('Refund reason')} subtitle={reason.name} />
      <View>
        <InfoBlock title={t('Payment details')} subtitle={payment.name} />
        <Text>{payment.email}</Text>
      </View>
      <SectionHeading title={t('Refund summary')} />
      <RefundRequestSummary displaySummary={displaySummary} refund={refund} />
    </FlowColumn>
  );
}

const InfoBlock = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={{ gap: 4 }}>
    <SectionHeading title={title} />
    <Text>{subtitle}</Text>
  </View>
);

/**
 * Words the alert, which is rendered only while there is an error. What matters to the user is
 * whether a request may exist already, because pressing "Retry" sends another.
 */
function failureText(notice: ReturnType<typeof useConfirmRequest>['notice'], t: ScreenText) {
  switch (notice) {
    case 'mayHaveGoneThrough':
      return t('Something went wrong. Your refund request may have gone through.');
    case 'alreadyRequested':
      return t('You have already requested a refund for this order.');
    // Also covers an error that comes without a notice.
    default:
      return t("Something went wrong. Your refund hasn't been requested.");
  }
}
