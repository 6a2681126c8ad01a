import { Box, Card } from 'pellucine';
import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { DetailOrientation, TicketCardRoundDetail } from './TicketCardRoundDetail';

interface Props {
  /** The notch in the upper edge. */
  hasTopDetail?: boolean;
  /** The notch in the lower edge, and room for it below the content. */
  hasBottomDetail?: boolean;
  children?: ReactNode;
}

/** The frame of every ticket card: a sheet of paper with a notch in its edges. */
export function CardContainer({ hasTopDetail = true, hasBottomDetail = true, children }: Props) {
  return (
    <Box style={styles.clip}>
      <Card size="md" rounded="$md" style={[styles.card, hasBottomDetail && styles.roomForNotch]}>
        {hasTopDetail && (
          <TicketCardRoundDetail diameter={NOTCH_DIAMETER} orientation={DetailOrientation.TOP} />
        )}
        {children}
        {hasBottomDetail && (
          <TicketCardRoundDetail diameter={NOTCH_DIAMETER} orientation={DetailOrientation.BOTTOM} />
        )}
      </Card>
    </Box>
  );
}

const NOTCH_DIAMETER = 80;

/** Leaves the card's shadow unclipped without moving the card. */
const SHADOW_ROOM = Platform.OS === 'ios' ? 4 : 0.16;

const styles = StyleSheet.create({
  clip: { overflow: 'hidden', padding: SHADOW_ROOM, margin: -SHADOW_ROOM },
  card: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.06,
    shadowRadius: 2,
  },
  roomForNotch: { paddingBottom: 32 },
});
