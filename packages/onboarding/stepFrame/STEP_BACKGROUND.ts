/**
 * Gives StepPage the background color that its steps share.
 */
export const STEP_BACKGROUND = '#F5F5F0';
