import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { IntegrableRefundProps } from './refundRecords';

/** Each screen passes on all that it was given, with its own additions. */
export type RefundRoutes = {
  ItemSelection: IntegrableRefundProps;
  ReasonSelection: IntegrableRefundProps;
  ReviewRefund: IntegrableRefundProps;
};

export type RefundScreenProps<Name extends keyof RefundRoutes> = NativeStackScreenProps<RefundRoutes, Name>;
