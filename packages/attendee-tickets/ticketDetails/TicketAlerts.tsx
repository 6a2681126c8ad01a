import { useT } from 'attendee-common';
import { Alert, AlertIcon, AlertText, icons, Pressable, Text } from 'pellucine';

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

export function FailedRefundRequestAlert({ mayHaveGoneThrough }: { mayHaveGoneThrough: boolean }) {
  const t = useT();
  return (
    <Alert variant="outline" action="error">
      <AlertIcon as={icons.custom.SymbolAlertCircle} />
      <AlertText size="sm" flex={1}>
        {mayHaveGoneThrough
          ? t('Something went wrong. Your refund request may have gone through.')
          : t('There was an error sending your refund request.', {
              _context: 'Text for refund request failure',
            })}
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
