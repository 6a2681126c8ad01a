import { askQualityService, pathSegment, platformApi } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { reported } from '../../telemetry/reported';

export const fetchOrganizerProfile = (organizerId: string) =>
  answerOrNull(LogActions.FetchOrganizerProfile, () =>
    platformApi.get(`/organizers/${pathSegment(organizerId)}/`),
  );

/** Anything but null says that the organizer has one: without a badge the answer has no body, which can't be read. */
export const fetchVerificationBadge = (internalId: number) =>
  answerOrNull(LogActions.FetchVerificationBadge, () => readAnswer(askQualityService(internalId, 'badge')));

export const fetchQualitySignals = (internalId: number) =>
  answerOrNull(LogActions.FetchQualitySignals, () => readAnswer(askQualityService(internalId)));

const readAnswer = async (asked: Promise<Response>): Promise<unknown> => (await asked).json();

const answerOrNull = <Answer>(label: string, ask: () => Promise<Answer>): Promise<Answer | null> =>
  reported(label, ask).catch(() => null);
