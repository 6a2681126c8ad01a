/*
 * Lets the user pick one refund reason from a sheet and shows the choice in the trigger. It keeps
 * no state: the parent passes the chosen key and its validity in, and gets a new key through the
 * callback. An invalid control makes the error text inside it appear.
 */
import { SheetHeader, useT } from 'attendee-common';
import {
  FormControl,
  Select,
  SelectBackdrop,
  SelectContent,
  SelectDragIndicator,
  SelectDragIndicatorWrapper,
  SelectItem,
  SelectPortal,
  SelectTrigger,
  View,
} from 'pellucine';
import { FieldError } from './FieldError';
import { LEGACY_REFUND_REASONS, refundReasonText } from './refundReasons';
import { SelectLabel } from './SelectLabel';

interface Props {
  /** The chosen reason's key; empty while there is none. */
  reason: string;
  /**
   * Decided by the parent, so an empty reason isn't an error by itself.
   */
  isValid: boolean;
  /**
   * Receives the key of the reason, not the text that the user sees.
   */
  onChoose: (reason: string) => void;
}

export function ReasonControl({ reason, isValid, onChoose }: Props) {
  const t = useT();
  // One text names the field in the trigger, heads the sheet and labels it for screen readers.
  const title = t('Reason', { _context: 'Title for reason' });
  return (
    <FormControl isRequired isInvalid={!isValid}>
      <Select selectedValue={reason} onValueChange={onChoose}>
        <SelectTrigger height="auto" bg="$white">
          <SelectLabel
            hint={title}
            text={t(reason ? refundReasonText(reason) : 'Select one', { _context: 'Text for select one' })}
            isGrayedOut={!reason}
          />
        </SelectTrigger>
        <SelectPortal>
          <SelectBackdrop />
          <SelectContent accessibilityLabel={title}>
            <SelectDragIndicatorWrapper>
              <SelectDragIndicator />
            </SelectDragIndicatorWrapper>
            <View w="$full" p="$3">
              <SheetHeader title={title} />
            </View>
            {LEGACY_REFUND_REASONS.map(({ key, text }) => (
              <SelectItem key={key} label={text} value={key} />
            ))}
          </SelectContent>
        </SelectPortal>
      </Select>
      <FieldError text={t('Please add a reason!', { _context: 'Text for reason error' })} />
    </FormControl>
  );
}
