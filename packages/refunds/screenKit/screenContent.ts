import type { ViewStyle } from 'react-native';

/** The scrolling column of every refund screen. */
export const screenContent: ViewStyle = { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 16 };
