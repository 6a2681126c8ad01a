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
      <Pressable accessibilityRole="button" hitSlop={12} onPress={() => onPressView()} ml="$2">
        <Text size="sm" underline>
          {t('View')}
        </Text>
      </Pressable>
    </Alert>
  );
}

interface FailedRefundRequestAlertProps {
  mayHaveGoneThrough: boolean;
  /** How often the user has tried on this visit. Each failure is read out. */
  attempts: number;
}

export function FailedRefundRequestAlert({ mayHaveGoneThrough, attempts }: FailedRefundRequestAlertProps) {
  const t = useT();
  const text = mayHaveGoneThrough
    ? t('Something went wrong. Your refund request may have gone through.')
    : t('There was an error sending your refund request.', {
        _context: 'Text for refund request failure',
      });
  useEffect(() => {
    if (attempts > 0) announce(text);
  }, [attempts, text]);

  return (
    <Alert variant="outline" action="error">
      <AlertIcon as={icons.custom.SymbolAlertCircle} />
      <AlertText size="sm" flex={1}>
        {text}
      </AlertText>
    </Alert>
  );
}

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
