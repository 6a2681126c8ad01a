import { Text } from 'react-native';

export function MyTickets() {
  return <Text accessibilityRole="header">My tickets</Text>;
}
