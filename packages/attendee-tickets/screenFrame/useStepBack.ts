import { useNavigation } from '@react-navigation/native';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { leaveTicket } from './leaveTicket';

/** The way back from an order's screen. */
export function useStepBack() {
  const navigation = useNavigation<TicketsScreenProps<'TicketDetails'>['navigation']>();
  return () => leaveTicket(navigation);
}
