/*
 * Names what the follow reminder reports to analytics and logs, and builds one trace configuration
 * for each of its three requests: past orders, organizer profile and verification badge. The label
 * and action tables stay private to the module. Other code takes the finished `reminderTraces`, or
 * the event and category for analytics.
 */
import type { NetworkTraceConfig } from '../organizerRecommendations/organizerMetrics';

export const FOLLOW_REMINDER_FEATURE_NAME = 'FollowOrganizerReminder';

export const FOLLOW_REMINDER_HEAP_EVENTS = {
  ORGANIZER_RECOMMENDATION_LOAD_ERROR: 'OrganizerRecommendationLoadError',
} as const;

export const FOLLOW_REMINDER_HEAP_CATEGORIES = { FOLLOW_REMINDER: 'follow-reminder' } as const;

const FOLLOW_REMINDER_TRACE_LABELS = {
  REACT_GET_PAST_ORDERS: 'react_get_past_orders',
  REACT_GET_ORGANIZER_PROFILE: 'react_get_organizer_profile',
  REACT_GET_VERIFICATION_BADGE: 'react_get_verification_badge',
} as const;

const FOLLOW_REMINDER_LOG_ACTIONS = {
  REACT_GET_PAST_ORDERS_SUCCESS: 'react_follow_reminder_get_past_orders_success',
  REACT_GET_PAST_ORDERS_ERROR: 'react_follow_reminder_get_past_orders_error',
  REACT_GET_ORGANIZER_PROFILE_SUCCESS: 'react_follow_reminder_get_organizer_profile_success',
  REACT_GET_ORGANIZER_PROFILE_ERROR: 'react_follow_reminder_get_organizer_profile_error',
  REACT_GET_VERIFICATION_BADGE_SUCCESS: 'react_follow_reminder_get_verification_badge_success',
  REACT_GET_VERIFICATION_BADGE_ERROR: 'react_follow_reminder_get_verification_badge_error',
} as const;

/**
 * The call name is spliced into the table keys: 'GET_PAST_ORDERS' picks the label
 * REACT_GET_PAST_ORDERS and the actions of that key with _SUCCESS and _ERROR added. A new call
 * therefore needs one label and two actions under this pattern, or the lookup doesn't compile.
 */
const traceOf = (
  call: 'GET_PAST_ORDERS' | 'GET_ORGANIZER_PROFILE' | 'GET_VERIFICATION_BADGE',
): NetworkTraceConfig => ({
  featureName: FOLLOW_REMINDER_FEATURE_NAME,
  traceLabel: FOLLOW_REMINDER_TRACE_LABELS[`REACT_${call}`],
  successAction: FOLLOW_REMINDER_LOG_ACTIONS[`REACT_${call}_SUCCESS`],
  errorAction: FOLLOW_REMINDER_LOG_ACTIONS[`REACT_${call}_ERROR`],
});

export const reminderTraces = {
  pastOrders: traceOf('GET_PAST_ORDERS'),
  profile: traceOf('GET_ORGANIZER_PROFILE'),
  badge: traceOf('GET_VERIFICATION_BADGE'),
};
