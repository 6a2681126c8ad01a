/*
 * Shows a refund request that was already sent: its status, order, reason, message, number and
 * payment. The route's params are on screen from the first render, and useRefundDetails lays the
 * service's answer over them when it arrives. Two effects report the opening and time the loading.
 * StatusBanner gets the same merged state and decides by itself whether it knows enough to appear.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useGoBackOrClose, useT } from 'attendee-common';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { RefundRequestDetailsBanner } from '../banners/RefundRequestDetailsBanner';
import { fromTicketRefundRequestStatus } from '../data/RefundRequestStatus';
import type { RefundDetails } from '../refundRecords';
import { Divider, NavigationBar, RefundSafeAreaView, ScreenTitle } from '../screenKit/flowKit';
import { screenContent } from '../screenKit/screenContent';
import { Text } from '../screenKit/Text';
import { openedRequestDetails } from '../telemetry/analytics';
import { startRequestDetails, stopRequestDetails } from '../telemetry/traces';
import { useRefundDetails } from './useRefundDetails';

type Props = NativeStackScreenProps<{ RefundRequestDetails: RefundDetails }, 'RefundRequestDetails'>;

export function RefundRequestDetails({ route }: Props) {
  const t = useT();
  // If the request fails before anything has been fetched, `state` remains what the opener passed,
  // so the screen keeps its texts and needs no error view.
  const { state, loading } = useRefundDetails(route.params);
  // Must stay above the effect that stops the trace: effects run in order, so the start comes
  // first even when nothing is loading at the first render.
  useEffect(() => {
    startRequestDetails();
    openedRequestDetails();
  }, []);
  useEffect(() => {
    // Runs whenever `loading` changes, and acts only once it is false.
    if (!loading) stopRequestDetails();
  }, [loading]);

  // Nearly all fields are optional. The order number keeps its row with an empty text, while the
  // reason, message, request number, payment and method are left out when absent. An empty reason
  // or message counts as absent too.
  const { id, order = '', reason, message, payment, method } = state;
  return (
    <RefundSafeAreaView>
      <NavigationBar navigateTo={useGoBackOrClose()} />
      <ScrollView contentContainerStyle={screenContent}>
        <ScreenTitle>{t('Refund details')}</ScreenTitle>
        <StatusBanner {...state} />
        <DetailField title={t('Order number')} text={order} />
        <Divider />
        {reason ? <DetailField title={t('Refund reason')} text={reason} /> : null}
        <Divider />
        {message ? (
          <>
            <DetailField title={t('Additional details')} text={message} />
            <Divider />
          </>
        ) : null}
        {id ? <DetailField title={t('Refund request number')} text={String(id)} /> : null}
        <Divider />
        {payment && (
          <View>
            <DetailField title={t('Payment details')} text={payment.name ?? ''} />
            <Text>{payment.email ?? ''}</Text>
          </View>
        )}
        <Divider />
        {method ? (
          <Text size={13} secondary>
            {t('Funds will be transferred to the original payment method used - {method}.', { method })}
          </Text>
        ) : null}
      </ScrollView>
    </RefundSafeAreaView>
  );
}

function StatusBanner({ status, number, total, processedDate, payment, method = '' }: RefundDetails) {
  // The banner needs all of these, so one missing value hides it whole. A `number` of 0 passes,
  // which is why it is compared with undefined and not tested for truth; NaN and infinity are
  // turned away. A `total` of 0 hides the banner: 0 of 2 tickets shows it, 0 of 0 doesn't.
  if (number === undefined || !Number.isFinite(number) || !total || !processedDate || !payment) return null;
  return (
    <RefundRequestDetailsBanner
      status={fromTicketRefundRequestStatus(status)}
      number={number}
      total={total}
      date={processedDate}
      method={method}
    />
  );
}

/** The label hides the children from screen readers, so the text is given as the value. */
const DetailField = ({ title, text }: { title: string; text: string }) => (
  <View accessible accessibilityRole="text" accessibilityLabel={title} accessibilityValue={{ text }}>
    <Text secondary>{title}</Text>
    <Text>{text}</Text>
  </View>
);
