/*
 * Asks whether to change the date or the ticket type, showing only what the order allows. The
 * route's two flags decide which cards appear and whether one is selected from the start. A press
 * stores the choice, and Continue passes it with the order to the selection of items.
 */
import { useNavigation } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import type { ChangeProcess } from '../ChangeProcess';
import type { ChangesNavigation, ChangesScreenProps } from '../ChangesRoutes';
import { ChangesSafeAreaView, NavigationButton } from '../screenKit/flowKit';
import { ScreenContent } from '../screenKit/ScreenContent';
import { ScreenHeader } from '../screenKit/ScreenHeader';
import { onProcessConfirmed, onProcessSelected, openedProcessSelection } from '../telemetry/analytics';
import { useRegisterScreenTTI } from '../telemetry/traces';
import { ChangeTypeSelection } from './ChangeTypeSelection';

/**
 * The route calls the permission to change the ticket type canTransfer; canChange concerns the
 * date alone. The key resets the choice when another order is opened.
 */
export function ProcessSelection({ route }: ChangesScreenProps<'ChangeProcess'>) {
  const { id, canChange, canTransfer } = route.params;
  return (
    <ChangesSafeAreaView>
      <ProcessSelectionScreenView
        key={id}
        order={id}
        canChangeDate={canChange}
        canChangeTicket={canTransfer}
      />
    </ChangesSafeAreaView>
  );
}

interface Props {
  order: string;
  canChangeDate: boolean;
  canChangeTicket: boolean;
}

function ProcessSelectionScreenView({ order, canChangeDate, canChangeTicket }: Props) {
  const t = useT();
  const navigation = useNavigation<ChangesNavigation>();
  // Read on mount only: if the flags change later for the same order, the selection stays. A sole
  // offer is selected at once, so the user can continue without a press.
  const [process, setProcess] = useState(() => onlyOffer(canChangeDate, canChangeTicket));

  useRegisterScreenTTI('ProcessSelection');
  useEffect(() => openedProcessSelection(), []);

  // A preselected process doesn't pass through here, so it is reported on confirming but not as
  // selected.
  function choose(chosen: ChangeProcess) {
    onProcessSelected(chosen);
    setProcess(chosen);
  }

  function confirm() {
    // Continue is disabled without a process; the check also narrows the type for the calls below.
    if (!process) return;
    onProcessConfirmed(process);
    navigation.navigate('ItemSelection', { process, order });
  }

  return (
    <>
      <ScreenHeader title={t('Change event')} />
      <ScreenContent>
        {canChangeDate && (
          <ChangeTypeSelection
            testID="date"
            title={t('Change event date or time')}
            description={t(
              'Easily switch your tickets to a different date, time slot, or another event hosted by the same organizer.',
            )}
            selected={process === 'date'}
            onClick={() => choose('date')}
          />
        )}
        {canChangeTicket && (
          <ChangeTypeSelection
            testID="ticket"
            title={t('Change ticket type')}
            description={t('Update your ticket to a different type within the same event.')}
            selected={process === 'ticket'}
            onClick={() => choose('ticket')}
          />
        )}
      </ScreenContent>
      <NavigationButton text={t('Continue')} enabled={process !== undefined} onPressed={confirm} />
    </>
  );
}

/**
 * Gives 'date' for true and false, and 'ticket' for false and true.
 */
function onlyOffer(canChangeDate: boolean, canChangeTicket: boolean): ChangeProcess | undefined {
  // Equal flags mean two offers or none. With two the user has to choose; with none there is no
  // card, and Continue stays disabled.
  if (canChangeDate === canChangeTicket) return undefined;
  return canChangeDate ? 'date' : 'ticket';
}
