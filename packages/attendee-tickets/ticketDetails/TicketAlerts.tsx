/*
 * Draws the notices that stand above a ticket: answers still awaited, a refund request that
 * failed, an order already refunded. None keeps state; the caller decides when each is mounted.
 * The failure is the one that also reads itself out.
 */
import { useT } from 'attendee-common';
import { Alert, AlertIcon, AlertText, announce, icons, Pressable, Text } from 'pellucine';
import { useEffect } from 'react';

/** The tickets wait for the answers to the organizer's questions. */
export function AwaitedAnswersAlert({ onPressView }: { onPressView: () => void }) {
  const t = useT();
  return (
    <Alert variant="outline" action="muted">
      <AlertIcon as={icons.custom.SymbolAlertCircle} />
      <AlertText size="sm" flex={1}>
        {t('Please fill out required information to generate your tickets')}
      </AlertText>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={onPressView} ml="$2">
        <Text size="sm" underline>
          {t('View')}
        </Text>
      </Pressable>
    </Alert>
  );
}

interface FailedRefundRequestAlertProps {
  /** Another record for each failure, which is read out. */
  failure: object;
  /**
   * True where no response came, so the text must not claim that the request failed.
   */
  mayHaveGoneThrough: boolean;
}

/**
 * `failure` is not displayed; its identity alone triggers the announcement. Two lost connections
 * in a row give the same text but two records, and so two announcements, while a render with the
 * same record stays silent.
 */
export function FailedRefundRequestAlert({ failure, mayHaveGoneThrough }: FailedRefundRequestAlertProps) {
  const t = useT();
  const text = mayHaveGoneThrough
    ? t('Something went wrong. Your refund request may have gone through.')
    : t('There was an error sending your refund request.', {
        _context: 'Text for refund request failure',
      });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next failure can have the same text
  useEffect(() => announce(text), [failure, text]);

  return (
    <Alert variant="outline" action="error">
      <AlertIcon as={icons.custom.SymbolAlertCircle} />
      <AlertText size="sm" flex={1}>
        {text}
      </AlertText>
    </Alert>
  );
}

/**
 * Not read out when it appears, unlike the failure above.
 */
export function RefundedOrderAlert() {
  const t = useT();
  return (
    <Alert variant="outline" action="muted">
      <AlertIcon as={icons.custom.SymbolAlertCircle} />
      <AlertText size="sm" flex={1}>
        {t('This order has been refunded')}
      </AlertText>
    </Alert>
  );
}
