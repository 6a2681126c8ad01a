/*
 * Stacks the sections of the account menu. Preferences and sign-out are rendered only while logged
 * is true, which is the default; without them the stack gets a larger bottom margin.
 */
import { VStack } from 'pellucine';
import { DeveloperSettings } from './DeveloperSettings';
import { HelpActionList } from './HelpActionList';
import { LegalActionList } from './LegalActionList';
import { PreferencesActionList } from './PreferencesActionList';
import { Logout } from './signOut/Logout';

/** The account's menu; a guest's has only what needs no account. */
export function UserMenuList({ logged = true }: { logged?: boolean }) {
  return (
    <VStack space="lg" mb={logged ? '$4' : '$16'}>
      {logged && <PreferencesActionList />}
      <HelpActionList />
      <LegalActionList />
      <DeveloperSettings />
      {logged && <Logout />}
    </VStack>
  );
}
