import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { host } from 'simulator/host';

beforeEach(async () => {
  host.reset();
  await createAsyncStorage('attendee').clear();
});
