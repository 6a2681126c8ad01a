import { useNavigation } from '@react-navigation/native';
import type { TicketsScreenProps } from '../TicketsRoutes';

/** The way back from an order's screen. A path from the host may have opened it with nothing below. */
export function useStepBack() {
  const navigation = useNavigation<TicketsScreenProps<'OrderDetails'>['navigation']>();
  return () => (navigation.canGoBack() ? navigation.goBack() : navigation.popTo('MyTickets'));
}
