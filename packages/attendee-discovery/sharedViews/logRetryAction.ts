import { createTelemetry } from 'attendee-common';

const telemetry = createTelemetry({ feature: 'Discovery' });

/** For the user's own press, not for what is repeated by itself. */
export function logRetryAction() {
  console.log('Logging retry action: Discovery');
  telemetry.logAction('error_screen_retry_clicked');
}
