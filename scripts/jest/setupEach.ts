import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';

beforeEach(async () => {
  // A press of this test is no double press of the last one's.
  jest.advanceTimersByTime(1000);
  AppState.currentState = 'active';
  host.reset();
  backend.reset();
  await createAsyncStorage('attendee').clear();
});
