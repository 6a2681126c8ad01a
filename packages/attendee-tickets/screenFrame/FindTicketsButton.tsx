import { fireAndForget, openAddress, useT } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { LinkButton } from './LinkButton';

/** Leads to the help centre's article on where one's tickets are. */
export function FindTicketsButton() {
  const t = useT();
  return <LinkButton text={t('Find your tickets')} onPress={openArticle} />;
}

const openArticle = () => fireAndForget('FindTicketsButton', () => openAddress(settings.findTicketsArticle));
