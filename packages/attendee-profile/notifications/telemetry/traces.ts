/*
 * Builds the trace and view descriptors of the notification screens once, when the module loads,
 * and names the outcomes of opening a notification. The request traces all come from one helper,
 * so their labels and actions follow one pattern.
 */
import type { RequestTrace } from 'attendee-common';
import { telemetry } from '../../telemetry/telemetry';

const { ttiTrace, view } = telemetry;

export const DEV_VIEWS = {
  NOTIFICATION_CENTER: view('NotificationCenter'),
  MANAGE_NOTIFICATIONS: view('ManageNotifications'),
} as const;

export const TTI_TRACES = {
  NOTIFICATION_CENTER: ttiTrace('notification_center_tti'),
  MANAGE_NOTIFICATIONS: ttiTrace('manage_notifications_tti'),
} as const;

export const IO_REQUEST_TRACES = {
  GET_NOTIFICATIONS: requestTrace('get_notifications'),
  GET_NOTIFICATION_CHANNELS: requestTrace('get_notification_channels'),
  UPDATE_NOTIFICATIONS_STATUS: requestTrace('update_notifications_status'),
  UPDATE_NOTIFICATION_CHANNEL_STATUS: requestTrace('update_notification_channel_status'),
} as const;

export const OPEN_NOTIFICATION_SUCCESS = 'open_notification_success';
export const OPEN_NOTIFICATION_FAILURE_CANNOT_OPEN_URL = 'open_notification_failure.cannot_open_url';
export const OPEN_NOTIFICATION_FAILURE_NO_URL = 'open_notification_failure.no_url';

/**
 * 'get_notifications' gives time_to_get_notifications, get_notifications_success and
 * get_notifications_error. It must stay a hoisted function declaration, because the table above
 * calls it while the module is still loading.
 */
function requestTrace(name: string): RequestTrace {
  return {
    label: `time_to_${name}`,
    successAction: `${name}_success`,
    errorAction: `${name}_error`,
    onlyIfStarted: true,
  };
}
