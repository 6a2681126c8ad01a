/*
 * Lets the user pick one reason for the refund, add details to it and go on to the review. The
 * reasons come from useGetReasons, and the chosen one and the typed details live here, so that the
 * rows only display them and report back. Layout and scroll events are handed to useKeepRowInView,
 * which scrolls the field of the chosen row into sight. Continuing adds the choice to the route's
 * params and passes them all to the next screen.
 */
import { useGoBackOrClose, useT } from 'attendee-common';
import { useKeyboardPadding } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { RefundScreenProps } from '../RefundRoutes';
import type { Reason } from '../refundRecords';
import {
  ErrorScreen,
  LoadingScreen,
  NavigationBar,
  NavigationButton,
  RefundSafeAreaView,
} from '../screenKit/flowKit';
import { OrderHeader } from '../screenKit/OrderHeader';
import { SectionHeading } from '../screenKit/SectionHeading';
import { screenContent } from '../screenKit/screenContent';
import {
  cancelRefundRequest,
  onGoBackFromReasonSelection,
  onReasonContinue,
  onReasonSelected,
  openedReasonSelection,
} from '../telemetry/analytics';
import { startReasonSelection, stopReasonSelection } from '../telemetry/traces';
import { RefundReason, useFieldHeight } from './RefundReason';
import { useGetReasons } from './useGetReasons';
import { useKeepRowInView } from './useKeepRowInView';

export function ReasonSelection({ route: { params }, navigation }: RefundScreenProps<'ReasonSelection'>) {
  const t = useT();
  const leaveScreen = useGoBackOrClose();
  const { response, error, loading, retry } = useGetReasons();
  const [chosen, setChosen] = useState<Reason>();
  // One text for all the rows: what was typed under one reason is still there after the user picks
  // another.
  const [details, setDetails] = useState('');
  // The hook needs the height of the opened field to know how much of the row's end has to show.
  // Of the rows only the chosen one reports its layout, because the hook remembers a single lower
  // edge and another row would overwrite it.
  const { scrollRef, onScroll, onContentSizeChange, onViewportLayout, onRowLayout } = useKeepRowInView(
    useFieldHeight(),
  );
  // A failure counts as loaded too, since the wait is over either way.
  useScreenTelemetry(response !== undefined || error !== undefined);

  function goBack() {
    cancelRefundRequest();
    onGoBackFromReasonSelection();
    leaveScreen();
  }

  function choose(reason: Reason) {
    onReasonSelected(reason.id);
    setChosen(reason);
  }

  function proceed() {
    // The button is disabled until a reason is chosen; this also narrows the type for the lines
    // below.
    if (!chosen) return;
    // Telemetry learns only whether there are details, while their text travels in the params.
    onReasonContinue(chosen.id, details !== '');
    navigation.navigate('ReviewRefund', {
      ...params,
      reason: { id: chosen.id, name: chosen.description, details },
    });
  }

  return (
    <RefundSafeAreaView style={{ paddingBottom: useKeyboardPadding() }}>
      <NavigationBar navigateTo={goBack} />
      <ScrollView
        ref={scrollRef}
        contentContainerStyle={screenContent}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={onContentSizeChange}
        onLayout={onViewportLayout}
      >
        <OrderHeader event={params.event} />
        <SectionHeading title={t('Choose reason for refund')} />
        <LoadingScreen loading={loading} />
        <ErrorScreen error={error} onRetry={retry} />
        {response?.reasons.map(reason => (
          <RefundReason
            key={reason.id}
            name={reason.description}
            checked={reason.id === chosen?.id}
            check={() => choose(reason)}
            text={details}
            onTextUpdated={setDetails}
            onLayout={event => reason.id === chosen?.id && onRowLayout(event)}
          />
        ))}
      </ScrollView>
      <NavigationButton text={t('Continue')} enabled={chosen !== undefined} onPressed={proceed} />
    </RefundSafeAreaView>
  );
}

function useScreenTelemetry(hasLoaded: boolean) {
  // A retry can turn `hasLoaded` false and then true again. The ref outlives that, so the
  // measurement is stopped once per mount.
  const isMeasured = useRef(false);
  // Must stay above the other effect. Effects run in the order in which they are declared, so even
  // if the reasons are there at the first render, the measurement starts before it stops.
  useEffect(() => {
    startReasonSelection();
    openedReasonSelection();
  }, []);
  useEffect(() => {
    if (!hasLoaded || isMeasured.current) return;
    isMeasured.current = true;
    stopReasonSelection();
  }, [hasLoaded]);
}
