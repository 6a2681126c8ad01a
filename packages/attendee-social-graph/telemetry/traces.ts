/*
 * Builds, once at load time, the trace and view descriptions that the feature's requests and pages
 * are measured with. Everything comes from the shared telemetry object. A request gets a timed
 * trace plus one name for success and one for failure, while pages get a time-to-interact trace, a
 * view or both.
 */
import { telemetry } from './telemetry';

const { ttiTrace, networkTrace, view } = telemetry;

export type RequestTraces = ReturnType<typeof requestTraces>;

/**
 * The helper below is a function declaration and therefore hoisted, so these calls work above it.
 * Written as a const it would throw while the module loads, and so would a networkTrace that was
 * taken from telemetry further down.
 */
export const REQUEST_TRACES = {
  REGISTER: requestTraces('register_phone_number_request'),
  VERIFY: requestTraces('verify_phone_number_request'),
  GET_VERIFIED_STATUS: requestTraces('get_verified_status_request'),
  START_SYNC: requestTraces('start_sync_request'),
  UPLOAD_CONTACTS: requestTraces('upload_contacts_request'),
  GET_SYNC_STATUS: requestTraces('get_sync_status_request'),
  GET_RECOMMENDATIONS: requestTraces('get_recommendations_request'),
  REQUEST_FOLLOW: requestTraces('request_follow_request'),
  UNFOLLOW: requestTraces('unfollow_request'),
  ACCEPT_FOLLOW: requestTraces('accept_follow_request'),
  DECLINE_FOLLOW: requestTraces('decline_follow_request'),
  FETCH_FOLLOWING: requestTraces('fetch_following_request'),
  FETCH_FOLLOWERS: requestTraces('fetch_followers_request'),
  FOLLOW_ALL: requestTraces('follow_all_request'),
  GET_CONTACTS_FROM_DEVICE: requestTraces('get_contacts_from_device'),
} as const;

export const TTI_TRACES = {
  REGISTER_PHONE_NUMBER: ttiTrace('register_phone_number_tti'),
  VERIFY_PHONE_NUMBER: ttiTrace('verify_phone_number_tti'),
  CONTACTS_PERMISSION: ttiTrace('contacts_permission_tti'),
  LOADING_CONTACTS: ttiTrace('loading_contacts_tti'),
  ONBOARDING: ttiTrace('social_onboarding_tti'),
  SUGGESTED_FRIENDS: ttiTrace('suggested_friends_tti'),
  FRIENDS_MANAGEMENT: ttiTrace('friends_management_tti'),
  FRIENDS_REMINDER: ttiTrace('friends_reminder_tti'),
  NEW_FOLLOWER_ALERT: ttiTrace('new_follower_alert_tti'),
  SYNC_CONTACTS_ALERT: ttiTrace('syncing_contacts_alert_tti'),
} as const;

export const VIEW_TRACES = {
  REGISTER_PHONE_NUMBER: view('register_phone_number'),
  VERIFY_PHONE_NUMBER: view('verify_phone_number'),
  CONTACTS_PERMISSION: view('contacts_permission'),
  LOADING_CONTACTS: view('loading_contacts'),
  SUGGESTED_FRIENDS: view('suggested_friends'),
  FRIENDS_MANAGEMENT: view('friends_management'),
} as const;

/**
 * Derives three names from one: "unfollow_request" gives "time_to_unfollow_request",
 * "unfollow_request_success" and "unfollow_request_error". Only the first becomes a trace.
 */
function requestTraces(name: string) {
  return { time: networkTrace(`time_to_${name}`), success: `${name}_success`, error: `${name}_error` };
}
