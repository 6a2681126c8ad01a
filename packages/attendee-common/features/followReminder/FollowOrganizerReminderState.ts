/**
 * Describes a proposal to follow an organizer, and builds complete states from the parts that are
 * known.
 */
export interface FollowOrganizerReminderState {
  /** Whether there is an organizer to propose. */
  isEligible: boolean;
  eventId: string | null;
  eventName: string | null;
  /** The public id. */
  organizerId: string | null;
  organizerName: string | null;
  organizerLogoUrl: string | null;
  showBadge: boolean;
  loading: boolean;
  error: Error | null;
}

/**
 * The known fields are spread last and win over the defaults, even one that is explicitly
 * undefined.
 */
export const createBaseReminderState = (
  known: Partial<FollowOrganizerReminderState> = {},
): FollowOrganizerReminderState => ({
  isEligible: false,
  eventId: null,
  eventName: null,
  organizerId: null,
  organizerName: null,
  organizerLogoUrl: null,
  showBadge: false,
  loading: false,
  error: null,
  ...known,
});

/**
 * Not eligible yet either, so a reader must check loading before concluding that there is nobody
 * to propose.
 */
export const INITIAL_LOADING_STATE = createBaseReminderState({ loading: true });
export const INITIAL_IDLE_STATE = createBaseReminderState();
