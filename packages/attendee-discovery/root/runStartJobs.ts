/*
 * Starts the environment lookup, the survey setup and the app open count side by side, without
 * awaiting them.
 */
import { EnvironmentModule, fireAndForget, Logger, surveys } from 'attendee-common';
import { LogBox } from 'react-native';
import { setEnvironment } from '../config/environment';
import { getSprigEnvironmentId } from '../config/getSprigEnvironmentId';
import { countAppOpen } from '../reminders/appOpenCount';

/** What each mount of the root starts. None of the jobs waits for another. */
export function runStartJobs() {
  loadEnvironment();
  // The async wrapper lets a failure to get the id reach `fireAndForget` as a rejection, like one
  // from `configure`.
  fireAndForget('configureSurveys', async () => surveys.configure(await getSprigEnvironmentId()));
  countAppOpen();
}

async function loadEnvironment() {
  try {
    const name = await EnvironmentModule.environmentName();
    setEnvironment(name);
    if (name !== 'prod') LogBox.ignoreAllLogs();
  } catch (error) {
    Logger.log('Error fetching environment name:', error);
  }
}
