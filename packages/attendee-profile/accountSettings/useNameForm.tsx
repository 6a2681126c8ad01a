import { AccountChangedError, Logger, useT } from 'attendee-common';
import { Icon, icons, Toast, ToastTitle, useToast } from 'pellucine';
import { useRef, useState } from 'react';
import { useUpdateUserData } from '../data/account/useUpdateUserData';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

export interface Name {
  firstName: string;
  lastName: string;
}

const PARTS = ['firstName', 'lastName'] as const;

/** The platform's name, and over it what the user has typed until that is saved. */
export function useNameForm(saved: Name) {
  const t = useT();
  const { updateUserData } = useUpdateUserData();
  const confirmSaved = useSavedToast();
  const showToast = useToastWithIcon({
    errorMessage: t('Something went wrong. Your name may not have been saved.'),
  });
  const [typed, setTyped] = useState<Partial<Name>>({});
  const [missing, setMissing] = useState<(keyof Name)[]>([]);
  // Leaving the screen takes the focus from a field, and so submits the form twice.
  const beingSaved = useRef<Partial<Name>>({});
  const name: Name = { ...saved, ...typed };

  /** Saves what is new. A blank part is never saved. */
  async function submit() {
    setMissing(PARTS.filter(part => name[part] === ''));
    if (PARTS.some(part => name[part].trim() === '')) return;
    const changes = without(name, { ...saved, ...beingSaved.current });
    if (isEmpty(changes)) return;

    trackEvent({ action: HEAP_EVENTS.SAVE_ACCOUNT_SETTINGS });
    beingSaved.current = { ...beingSaved.current, ...changes };
    try {
      await updateUserData(changes);
      setTyped(latest => without(latest, changes));
      confirmSaved();
    } catch (error) {
      Logger.log('Error saving name', error);
      if (!(error instanceof AccountChangedError)) showToast('error');
    }
    beingSaved.current = without(beingSaved.current, changes);
  }

  function type(part: keyof Name, text: string) {
    // Typed back to the platform's name it follows that again, unless another one is on its way there.
    const known = part in beingSaved.current ? {} : { [part]: saved[part] };
    setTyped(without({ ...typed, [part]: text }, known));
  }

  return {
    name,
    missing,
    type,
    submit,
  };
}

/** The parts of the name that differ from the known ones. */
const without = (name: Partial<Name>, known: Partial<Name>): Partial<Name> =>
  Object.fromEntries(
    PARTS.filter(part => part in name && name[part] !== known[part]).map(part => [part, name[part]]),
  );

const isEmpty = (changes: Partial<Name>) => Object.keys(changes).length === 0;

function useSavedToast() {
  const toast = useToast();
  return () => {
    toast.closeAll();
    toast.show({
      placement: 'bottom',
      avoidKeyboard: true,
      containerStyle: { width: '100%' },
      render: () => <AccountToast />,
    });
  };
}

function AccountToast() {
  const t = useT();
  return (
    <Toast bg="$white" alignItems="center" gap="$2">
      <Icon as={icons.Check} />
      <ToastTitle>{t('Your changes were saved')}</ToastTitle>
    </Toast>
  );
}
