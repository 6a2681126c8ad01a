import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';

beforeEach(async () => {
  host.reset();
  backend.reset();
  await createAsyncStorage('attendee').clear();
});
