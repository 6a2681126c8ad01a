/*
 * Makes the list of notifications that a user starts with, with times counted back from the moment
 * of the call. The entries are written without ids, in the order in which they are to be listed,
 * and get their ids from their place at the end. Titles, links and pictures come from the event
 * catalogue and the members, so they follow changes there. Each call builds new records, which the
 * caller may change freely.
 */
import { settings } from 'attendee-common/settings';
import { subDays, subMinutes, subMonths } from 'date-fns';
import { eventCatalogue } from '../events/eventCatalogue';
import { eventUrl } from '../events/eventRecord';
import { utcText } from '../events/eventTimes';
import { type Member, members } from '../people/members';

export interface NotificationRecord {
  message_id: string;
  /**
   * The status update route accepts "unviewed", "viewed", "read" and "hidden", and writes the new
   * one here.
   */
  message_status: string;
  created: string;
  /** The platform writes some as a number, others as text. */
  channel_id: number | string;
  title: string;
  body: string;
  /**
   * Readers have to do without it at times: the two oldest entries below have none.
   */
  url?: string;
  /**
   * Null and missing both occur in the initial list, and the url is empty where an event has no
   * wide picture.
   */
  image?: { url: string } | null;
  extra_data?: { related_user?: { full_name: string; image?: { url: string } } };
}

const { harbourLights, openAirFilm, lateJazz, lanternWalk } = eventCatalogue;
const { malik, lena, priya } = members;

/** Newest first, as the platform lists them. */
export function initialNotifications(): NotificationRecord[] {
  // One moment serves all entries, so the distances between them are exact.
  const now = new Date();
  // Nothing sorts this list, so a new entry has to be put where its age belongs.
  const notifications: Omit<NotificationRecord, 'message_id'>[] = [
    {
      created: utcText(subMinutes(now, 1)),
      message_status: 'unviewed',
      channel_id: 12000,
      title: `${harbourLights.title} is coming up`,
      body: 'Your tickets are in the app. Have a look at the way there.',
      url: `${eventUrl(harbourLights)}?aff=reminder`,
      image: { url: harbourLights.picture?.wide ?? '' },
    },
    {
      created: utcText(subMinutes(now, 50)),
      message_status: 'unviewed',
      channel_id: 16000,
      title: `${malik.name} wants to follow you`,
      body: 'Accept the request to share your plans.',
      url: `${settings.webHosts.prod}/friends/followers`,
      extra_data: { related_user: relatedUser(malik) },
    },
    {
      created: utcText(subDays(now, 1)),
      message_status: 'unviewed',
      channel_id: '15000',
      title: 'Your contacts are ready',
      body: 'See who of them is on Quorvia.',
      url: `${settings.webHosts.prod}/friends/onboarding`,
      extra_data: { related_user: relatedUser(lena) },
    },
    {
      created: utcText(subDays(now, 3)),
      message_status: 'viewed',
      channel_id: '16004',
      title: `${priya.name} likes ${openAirFilm.title}`,
      body: 'Go together?',
      url: `${eventUrl(openAirFilm)}?aff=friends`,
      image: { url: openAirFilm.picture?.wide ?? '' },
      extra_data: { related_user: relatedUser(priya) },
    },
    {
      created: utcText(subDays(now, 5)),
      message_status: 'hidden',
      channel_id: 12000,
      title: `${lanternWalk.title} has been moved`,
      body: 'It starts an hour later.',
      url: eventUrl(lanternWalk),
    },
    {
      created: utcText(subDays(now, 15)),
      message_status: 'read',
      channel_id: '12001',
      title: `${lateJazz.organizer.name} announces ${lateJazz.title}`,
      body: 'Tickets are on sale now.',
      url: eventUrl(lateJazz),
      image: null,
    },
    {
      created: utcText(subMonths(now, 3)),
      message_status: 'viewed',
      channel_id: 12003,
      title: 'Thanks for staying with us',
      body: 'This one leads nowhere.',
    },
    {
      created: utcText(subMonths(now, 5)),
      message_status: 'unviewed',
      channel_id: 12000,
      title: 'An old reminder',
      body: 'Nobody needs it any more.',
    },
  ];
  // The first entry gets "700001", the eighth "700008". An entry put in between shifts the ids of
  // all that follow it.
  return notifications.map((notification, index) => ({
    message_id: String(700_001 + index),
    ...notification,
  }));
}

/**
 * Without a photo the image is undefined, and JSON then leaves the key out altogether.
 */
const relatedUser = ({ name, photo }: Member) => ({
  full_name: name,
  image: photo ? { url: photo } : undefined,
});
