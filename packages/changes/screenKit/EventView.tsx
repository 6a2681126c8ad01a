import { Image, StyleSheet, View } from 'react-native';
import { Heading, Text } from './texts';

export interface EventViewProps {
  title: string;
  /** A URL, or empty. */
  image: string;
  /** The second line; for a ticket it holds the attendee and the price. */
  date: string;
  order: string;
}

/** The event or ticket that is being changed. */
export function EventView({ title, image, date, order }: EventViewProps) {
  return (
    <View style={styles.row}>
      {image !== '' && <Image source={{ uri: image }} style={styles.image} />}
      <View style={styles.lines}>
        <Heading size="sm" isTruncated>
          {title}
        </Heading>
        <Text size="sm" isTruncated>
          {date}
        </Text>
        <Text size="sm" isTruncated>{`Order #${order}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { width: 62, height: 62, borderRadius: 4 },
  lines: { flex: 1 },
});
