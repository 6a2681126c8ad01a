import { asRecord, asText } from 'attendee-common';

export const getErrorMessage = (error: unknown): string =>
  asText(asRecord<Error>(error)?.message) ?? 'Unknown error';

/** For logs and telemetry: the service and the host may quote a phone number in their errors. */
export const getLoggableMessage = (error: unknown): string => withoutPhoneNumbers(getErrorMessage(error));

export const withoutPhoneNumbers = (text: string): string => text.replace(SIX_DIGITS_OR_MORE, '[redacted]');

/** Address books separate digits with all kinds of dashes, slashes and invisible marks. */
const SIX_DIGITS_OR_MORE = /\+?\(?\d(?:[^\da-z]*\d){5,}/gi;
