import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ChangeProcess } from './ChangeProcess';
import type { ChangesEvent, ChangesItem, OriginalTicket } from './data/order/ChangesOrder';
import type { TransferStartParams } from './data/transfers/transferRecords';
import type { IntegrableChangesProps } from './IntegrableChangesProps';
import type { SummaryLines } from './review/SummaryView';
import type { TransferCostSummary } from './review/TransferCostSummary';
import type { EventViewProps } from './screenKit/EventView';

export type ChangesRoutes = {
  ChangeProcess: IntegrableChangesProps;
  ItemSelection: Change;
  NewEventSelection: ChangeOfItems;
  NewItemSelection: ChangeOfItems & { selectedEvent: SelectedEvent };
  ReviewChanges: Change & {
    moreExpensive: boolean;
    originalTicket: OriginalTicket;
    from: SummaryLines;
    to: SummaryLines;
    costs: TransferCostSummary;
    transferParams: TransferStartParams;
  };
};

interface Change {
  /** The order's id. */
  order: string;
  process: ChangeProcess;
}

interface ChangeOfItems extends Change {
  originalEvent: ChangesEvent;
  /** In the order of selection. The service moves one ticket at a time, so only the first is changed. */
  originalItems: [ChangesItem, ...ChangesItem[]];
  info: EventViewProps;
}

/** After a date change, `start.local` holds display text instead of an ISO date. */
type SelectedEvent = Omit<ChangesEvent, 'image'>;

export type ChangesScreenProps<Route extends keyof ChangesRoutes> = NativeStackScreenProps<
  ChangesRoutes,
  Route
>;

export type ChangesNavigation = ChangesScreenProps<keyof ChangesRoutes>['navigation'];
