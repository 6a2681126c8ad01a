/*
 * Adds or removes a saved event through the bookmark service, which the running context must
 * provide.
 */
import { GetBookmarkService } from '../services/GetBookmarkService';

export const addSavedEvent = (eventId: string) =>
  GetBookmarkService.use(service => service.addBookmark(eventId));

export const removeSavedEvent = (eventId: string) =>
  GetBookmarkService.use(service => service.removeBookmark(eventId));
