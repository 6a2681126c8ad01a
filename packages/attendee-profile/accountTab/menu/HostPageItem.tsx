import { usePressGuard } from 'attendee-common';
import { ActionItem, type ActionItemProps } from './ActionItem';

type Props = Omit<ActionItemProps, 'isLink' | 'onPress'> & { onPress: () => void };

/** A row of the account's menus that opens a page of the host: one, however quickly it is pressed again. */
export const HostPageItem = ({ onPress, ...row }: Props) => (
  <ActionItem {...row} isLink onPress={usePressGuard(onPress)} />
);
