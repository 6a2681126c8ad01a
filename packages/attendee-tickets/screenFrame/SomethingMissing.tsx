import { fireAndForget, openAddress, useT } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { Text, VStack } from 'pellucine';
import { LinkButton } from './LinkButton';

/** Helps people whose ticket is not where they expect it. */
export function SomethingMissing() {
  const t = useT();
  return (
    <VStack alignItems="center">
      <Text color="#696C71" textAlign="center">
        {t('Something missing?', { _context: 'Text for something missing message' })}
      </Text>
      <FindTicketsButton />
    </VStack>
  );
}

/** Leads to the help centre's article on where one's tickets are. */
function FindTicketsButton() {
  const t = useT();
  return <LinkButton text={t('Find your tickets')} onPress={openArticle} />;
}

const openArticle = () => fireAndForget('FindTicketsButton', () => openAddress(settings.findTicketsArticle));
