/*
 * Picks the notice for a process that offers nothing to change to. Any process that isn't a date
 * change gets the text about ticket types.
 */
import { useT } from 'attendee-common';
import { type ChangeProcess, isADateChange } from '../ChangeProcess';
import { InvalidView } from './InvalidView';

export function NoChangesNotice({ process }: { process: ChangeProcess }) {
  const t = useT();
  const message = isADateChange(process)
    ? t('This organizer is not offering event time or date changes.')
    : t('This organizer is not offering ticket type changes.');
  return <InvalidView title={t('No changes available')} message={message} />;
}
