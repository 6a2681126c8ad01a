import { asRecord, asText, t } from 'attendee-common';

export const PrefilledPromptType = {
  ASK_A_QUESTION: 'ask_a_question',
  THIS_WEEKEND: 'this_weekend',
  LIVE_MUSIC: 'live_music',
  FUN_DATE_IDEA: 'fun_date_idea',
  PARTIES_TONIGHT: 'parties_tonight',
  FAMILY_FRIENDLY_THINGS: 'family_friendly_things',
} as const;

export interface PrefilledPrompt {
  /** A `PrefilledPromptType`. */
  type: string;
  /** What the user sees, and what the chat sends in their name. */
  label: string;
}

/** Translated once: the chat recognises a prompt by its label. */
export const prompts: readonly PrefilledPrompt[] = [
  { type: PrefilledPromptType.ASK_A_QUESTION, label: t('Ask a question') },
  { type: PrefilledPromptType.FAMILY_FRIENDLY_THINGS, label: t('Find family-friendly things to do') },
  { type: PrefilledPromptType.FUN_DATE_IDEA, label: t('Looking for a fun date idea') },
  { type: PrefilledPromptType.THIS_WEEKEND, label: t('What should I do this weekend?') },
  { type: PrefilledPromptType.LIVE_MUSIC, label: t('Where can I find live music?') },
  { type: PrefilledPromptType.PARTIES_TONIGHT, label: t('Show me parties happening tonight') },
];

/** Of a route parameter: a link to the chat can put a text there. */
export function readPrompt(value: unknown): PrefilledPrompt | undefined {
  const prompt = asRecord<PrefilledPrompt>(value);
  const type = asText(prompt?.type);
  const label = asText(prompt?.label);
  return type && label ? { type, label } : undefined;
}
