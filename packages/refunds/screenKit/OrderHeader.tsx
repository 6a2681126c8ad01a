/*
 * Shows the title of the step and, below it, a summary of the event with its image, title, date
 * and order number. The event's fields are spread into the summary as props, so their names have
 * to match.
 */
import { useT } from 'attendee-common';
import { Image, StyleSheet, View } from 'react-native';
import type { IntegrableRefundProps } from '../refundRecords';
import { ScreenTitle } from './flowKit';
import { Text } from './Text';

type RefundEvent = IntegrableRefundProps['event'];

/** What every step of a request starts with. */
export function OrderHeader({ event }: { event: RefundEvent }) {
  const t = useT();
  return (
    <>
      <ScreenTitle>{t('Order details')}</ScreenTitle>
      <EventView {...event} />
    </>
  );
}

/**
 * Without an image the texts move to the left edge, as no empty frame is kept.
 */
const EventView = ({ title, image, date, order }: RefundEvent) => (
  <View style={styles.event}>
    {image ? <Image source={{ uri: image }} style={styles.image} /> : null}
    <View style={styles.texts}>
      <Text weight="semibold" isOneLine>
        {title}
      </Text>
      <Text secondary isOneLine>
        {date}
      </Text>
      <Text secondary isOneLine>{`Order #${order}`}</Text>
    </View>
  </View>
);

/**
 * The texts take the width that the image leaves, so a long title is cut there instead of running
 * out of the row.
 */
const styles = StyleSheet.create({
  event: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { width: 62, height: 62, borderRadius: 4 },
  texts: { flex: 1 },
});
