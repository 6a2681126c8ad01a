/** In the order of the form. */
export const ReportReason = {
  ADULT_SEXUAL: 'adult-sexual',
  HARMFUL: 'harmful',
  VIOLENCE_OR_EXTREMISM: 'violence-or-extremism',
  ELECTORAL_ACTIVITY: 'electoral-activity',
  ILLEGAL_OR_REGULATED: 'illegal-or-regulated',
  // The service expects this spelling.
  SPAM_OR_PHISHING: 'spam-or-phising',
  COPYRIGHT_AND_TRADEMARK: 'copyright',
  CANCELED_OR_POSTPONED: 'canceled-or-postponed',
} as const;

/**
 * The union of the values, such as 'harmful', and not of the keys. The form sends the selected
 * value unchanged, so renaming a key is harmless, while changing a value changes what the service
 * receives. A new member doesn't compile until `REPORT_MAPPING` has a title for it.
 */
export type ReportReason = (typeof ReportReason)[keyof typeof ReportReason];

/** Like the clarifications, shown in English in every language. */
export const REPORT_MAPPING: Record<ReportReason, string> = {
  [ReportReason.ADULT_SEXUAL]: 'Adult sexual content',
  [ReportReason.HARMFUL]: 'Harmful content',
  [ReportReason.VIOLENCE_OR_EXTREMISM]: 'Violence or extremism content',
  [ReportReason.ELECTORAL_ACTIVITY]: 'Electoral activity',
  [ReportReason.ILLEGAL_OR_REGULATED]: 'Illegal or regulated content',
  [ReportReason.SPAM_OR_PHISHING]: 'Spam or phishing',
  [ReportReason.COPYRIGHT_AND_TRADEMARK]: 'Copyright and trademark issues',
  [ReportReason.CANCELED_OR_POSTPONED]: 'Event canceled, postponed, or sold out',
};

/**
 * Partial, because some reasons explain themselves: for `ADULT_SEXUAL` the lookup gives undefined,
 * which the form passes on as the `info` of that radio button. The compiler therefore doesn't
 * notice when a new reason lacks a clarification.
 */
export const REPORT_CLARIFICATION_MAPPING: Partial<Record<ReportReason, string>> = {
  [ReportReason.HARMFUL]:
    'Includes events that promote false or misleading information; unacceptable or fraudulent business practices; or harm to animals.',
  [ReportReason.VIOLENCE_OR_EXTREMISM]: 'Encourages violence or harassment towards others and/or oneself.',
  [ReportReason.ELECTORAL_ACTIVITY]: 'Promotes political figures/campaigns or advocates for social issues',
  [ReportReason.ILLEGAL_OR_REGULATED]:
    'Includes the promotion of tobacco, e-cigarettes, cannabis products, alcohol, weapons, gambling, and healthcare products and services.',
};
