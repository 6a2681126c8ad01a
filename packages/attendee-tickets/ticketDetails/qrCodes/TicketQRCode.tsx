import { useT } from 'attendee-common';
import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useQRCodeData } from 'react-native-qrcode-styled';
import { Path, Rect, Svg } from 'react-native-svg';
import type { ClientOrder } from '../../data/orders/ClientOrder';
import { QrCodeLogo } from '../../images/QrCodeLogo';
import { logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { ErrorLogger } from './ErrorLogger';
import { LOGO_GAP, MODULE, qrCodePath } from './qrCodePath';

interface Props {
  barcode: string;
  /** For diagnostics. */
  orderDetail?: ClientOrder;
}

/** What is scanned at the door. It draws again only for another ticket, whatever moves around it. */
export const TicketQRCode = memo(function TicketQRCode({ barcode, orderDetail }: Props) {
  const t = useT();
  const room = Math.min(useWindowDimensions().width, 512);
  const { bitMatrix } = useQRCodeData(barcode, CODE);
  const [error, setError] = useState<Error>();

  function checkSize({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    logAction(LogActions.RenderQRCode, orderDetail && { order_id: orderDetail.id });
    const isMissing = width === 0 || height === 0;
    setError(isMissing ? new Error(`Missed dimensions - Width: ${width}, Height: ${height}`) : undefined);
  }

  const size = bitMatrix.length * MODULE;
  const logoSize = LOGO_GAP * MODULE - 2 * LOGO_MARGIN;
  const logoStart = (size - logoSize) / 2;
  const edge = size + 2 * MARGIN;
  return (
    <View
      accessible
      accessibilityIgnoresInvertColors
      accessibilityRole="image"
      accessibilityLabel={t('QR Code')}
      onLayout={checkSize}
      style={[styles.code, { width: Math.min(edge, room) }]}
    >
      <ErrorLogger action={LogActions.RenderQRCode} orderDetail={orderDetail} error={error}>
        <Svg viewBox={`${-MARGIN} ${-MARGIN} ${edge} ${edge}`} width="100%" height="100%">
          {/* A dark theme that Android forces on apps turns the background of views black, but spares drawn barcodes. */}
          <Rect x={-MARGIN} y={-MARGIN} width={edge} height={edge} fill="#fff" />
          <Path d={qrCodePath(bitMatrix)} fill="#000" fillRule="evenodd" />
          <QrCodeLogo x={logoStart} y={logoStart} size={logoSize} />
        </Svg>
      </ErrorLogger>
    </View>
  );
});

/** The highest level: a code with a logo in it, in the rain, has to make up for much. */
const CODE = { errorCorrectionLevel: 'H' } as const;

const LOGO_MARGIN = 5;

/** Scanners look for a white margin around the code. */
const MARGIN = 12;

const styles = StyleSheet.create({
  code: {
    alignSelf: 'center',
    maxWidth: '100%',
    aspectRatio: 1,
    overflow: 'hidden',
  },
});
