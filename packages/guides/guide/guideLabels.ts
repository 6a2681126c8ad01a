/*
 * Holds accessibility labels as functions of the translator, so a text is looked up when a label
 * is asked for and not when the module loads. Each _comment travels with its text to explain where
 * it is used.
 */
import type { ScreenText } from 'attendee-common';

/** The accessibility labels that the cards and the two views share. */
export const guideLabels = {
  back: (t: ScreenText) =>
    t('back button', { _comment: 'For accessibility purposes: the label of the back button' }),
  cover: (t: ScreenText) =>
    t('Jubrel image', { _comment: "For accessibility purposes: the label of the guide's image" }),
  eventCover: (t: ScreenText) =>
    t('Event cover image', { _comment: "For accessibility purposes: the label of the event's cover image" }),
  saveEvent: (t: ScreenText) =>
    t('Event save button', { _comment: "For accessibility purposes: the label of the event's save button" }),
  saveGuide: (t: ScreenText) =>
    t('Jubrel save button', { _comment: 'For accessibility purposes: the label of the save button' }),
};
