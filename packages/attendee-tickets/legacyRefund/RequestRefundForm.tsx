/*
 * Collects a reason and a message, sends them as a refund request for the whole order and reports
 * the outcome to the ticket screen. Pressing the button validates both fields, checks that no
 * request for this order is running and starts the mutation. Its outcome travels as a route
 * parameter of the ticket. How it gets there depends on what is in front at that moment: the form,
 * the order's ticket or another screen. The mutation key, made from the order's id, ties the guard
 * and the busy state together.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { accountQueryClient, fireAndForget, openAddress, useAccountMutation, useT } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import {
  Button,
  ButtonSpinner,
  ButtonText,
  Divider,
  FormControl,
  FormControlLabel,
  FormControlLabelText,
  HStack,
  Input,
  InputField,
  Text,
  VStack,
} from 'pellucine';
import { useState } from 'react';
import { getQuorviaBaseUrl } from '../data/environment/environments';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { useEnvironment } from '../data/session/TicketsConfigProvider';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import {
  TicketGeneralAttributesText,
  TicketGeneralAttributesTextButton,
  TicketVerticalGroup,
} from '../screenFrame/attributeTexts/TicketGeneralAttributes';
import type { RefundRequestOutcome, TicketsScreenProps } from '../TicketsRoutes';
import { FieldError } from './FieldError';
import { ReasonControl } from './ReasonControl';
import { sendRefundRequest } from './sendRefundRequest';
import { TicketAttributeGroupWithDivider } from './TicketAttributeGroupWithDivider';
import { refundRequestKey, useIsRequestingRefund } from './useIsRequestingRefund';

export function RequestRefundForm({ orderDetail }: { orderDetail: ClientOrder }) {
  const t = useT();
  const { environment } = useEnvironment();
  const navigation = useNavigation<TicketsScreenProps<'RequestRefund'>['navigation']>();
  const [message, setMessage] = useState('');
  const [reason, setReason] = useState('');
  // Both flags start as true, so that an untouched form shows no errors although its fields are
  // empty.
  const [isMessageValid, setMessageValid] = useState(true);
  const [isReasonValid, setReasonValid] = useState(true);

  // Tells whether the front screen is the ticket of this very order; the ticket of another one
  // doesn't count. It reads the navigation state when called, since the user may have moved on
  // after the last render.
  function isTicketInSight() {
    const front = navigation.getState().routes.at(-1);
    // For any other screen this is false, which equals no order id.
    const ofOrder = front?.name === 'TicketDetails' && (front.params as { order_id?: string }).order_id;
    return ofOrder === orderDetail.id;
  }

  // Looked up by the order's id and not taken from this form's mutation.
  const isSubmitting = useIsRequestingRefund(orderDetail.id);
  const mutationKey = refundRequestKey(orderDetail.id);
  // The outcome is wrapped in an object that is new each time, next to the id that identifies the
  // ticket.
  const ticketAfter = (outcome: RefundRequestOutcome) => ({
    order_id: orderDetail.id,
    refundRequest: { outcome },
  });
  // Merged, because a ticket that still awaits answers has to go on hiding its code.
  const close = (outcome: RefundRequestOutcome) =>
    navigation.popTo('TicketDetails', ticketAfter(outcome), { merge: true });
  // The callback belongs to the mutation itself and so runs even if the form has been unmounted.
  // One passed to the send call would be lost in that case.
  const { mutate: send, data: lastOutcome } = useAccountMutation({
    mutationKey,
    mutationFn: sendRefundRequest,
    // Failures arrive here too, as the outcomes 'failed' and 'unknown', so success only means that
    // the sending has ended with an answer for the user.
    onSuccess(outcome) {
      // With the form in front, the stack is popped to the ticket. If the user is elsewhere, a
      // failure brings the ticket forward, while 'sent' only updates a ticket that is already in
      // front. In the remaining case nothing moves, and the focus effect below closes the form
      // later.
      if (navigation.isFocused()) close(outcome);
      // Whoever has gone on without waiting still has to know of a failure, and a ticket in sight of both.
      else if (outcome !== 'sent' || isTicketInSight())
        navigation.navigate('TicketDetails', ticketAfter(outcome), { merge: true, pop: true });
    },
  });
  // Another screen may have been in front when the response came. Back here, the user could send the request again.
  useFocusEffect(() => {
    // The effect is a new function in each render, so it runs after renders in focus as well as on
    // a return to the form. Before the first response the outcome is undefined and the form stays.
    if (lastOutcome === 'sent') close(lastOutcome);
  });

  function submit() {
    // Both flags are set before the return below, so that one press shows both errors.
    setMessageValid(message !== '');
    setReasonValid(reason !== '');
    // State from the last render can't stop a quick second press, so the next check asks the query
    // client and the navigation directly.
    if (message === '' || reason === '') return;
    // A second press can come before the next render, also before the one that closes the form.
    if (accountQueryClient.isMutating({ mutationKey }) || !navigation.isFocused()) return;
    // Takes the values of the current render, which have just passed the checks.
    send({ order: orderDetail, reason, message });
  }

  // The address depends on the environment, so the base is worked out at the press.
  const openArticle = () =>
    fireAndForget('RequestRefundForm', () =>
      openAddress(getQuorviaBaseUrl(environment) + settings.refundableFeeArticle),
    );

  // Also the button's accessibility label, so its name stays the same while the spinner is shown.
  const submitLabel = t('Submit refund request', { _context: 'Text for submit refund request button' });
  return (
    <>
      <VStack space="md">
        <Text fontFamily="$medium">{orderDetail.event.title}</Text>
        <Text>
          {t(
            'In most cases, Quorvia’s fee is not refundable and may not be included in your final refund amount.',
            { _context: 'Description for refund request form' },
          )}
        </Text>
        <TicketGeneralAttributesTextButton title={t('Find out more')} onPress={openArticle} />
      </VStack>
      <VStack space="md" mt={20}>
        <TicketAttributeGroupWithDivider
          title={t('Order number', { _context: 'Title for order number' })}
          text={orderDetail.id}
        />
        <HStack space="md">
          <TicketVerticalGroup>
            <TicketGeneralAttributesText title={t('Name', { _context: 'Title for name' })} />
            <TicketGeneralAttributesText title={orderDetail.name ?? ''} />
          </TicketVerticalGroup>
          <TicketVerticalGroup>
            <TicketGeneralAttributesText title={t('Email', { _context: 'Title for email' })} />
            <TicketGeneralAttributesText title={orderDetail.email ?? ''} />
          </TicketVerticalGroup>
        </HStack>
        <Divider />
        <ReasonControl
          reason={reason}
          isValid={isReasonValid}
          onChoose={chosen => {
            setReason(chosen);
            // A choice clears the error at once, without waiting for the next press of the button.
            setReasonValid(chosen !== '');
          }}
        />
        <FormControl isInvalid={!isMessageValid}>
          <FormControlLabel>
            <FormControlLabelText>{t('Message', { _context: 'Title for message' })}</FormControlLabelText>
          </FormControlLabel>
          <Input bg="$white">
            <InputField
              value={message}
              onChangeText={text => {
                setMessage(text);
                // Checked at each change: the first character removes the error, and emptying the
                // field brings it back.
                setMessageValid(text !== '');
              }}
            />
          </Input>
          <FieldError text={t('Please add a message!', { _context: 'Text for message error' })} />
        </FormControl>
        <WholeOrder tickets={attendeesNotRefunded(orderDetail.attendees).length} />
        <Button
          bg="#161719"
          gap={8}
          accessibilityLabel={submitLabel}
          aria-busy={isSubmitting}
          onPress={submit}
        >
          {isSubmitting && <ButtonSpinner />}
          <ButtonText>{submitLabel}</ButtonText>
        </Button>
      </VStack>
    </>
  );
}

/** Whoever wants to give back one of several tickets has to know before the request is sent. */
function WholeOrder({ tickets }: { tickets: number }) {
  // With three tickets not yet refunded the text ends in '3 tickets', with one in '1 ticket'. At
  // zero the number is left out.
  const t = useT();
  return (
    <Text>
      {tickets === 0
        ? t('Your request is for the whole order.')
        : t(
            'Your request is for the whole order: {count, plural, one {{count} ticket} other {{count} tickets}}.',
            { count: tickets },
          )}
    </Text>
  );
}
