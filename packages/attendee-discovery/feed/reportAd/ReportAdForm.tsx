/*
 * Collects a reason, an e-mail address and an optional comment about one ad, and sends them as an
 * engagement record along with the metadata that the route carries. The button and the send key of
 * the comment field both end in `submit`, which checks the input, sends the record, hides the
 * event and closes the report flow, in that order. The inputs are React state, but the sent flag
 * is a ref, so that a second press sees it even before a render.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EngagementAction, EngagementClient, useHiddenEvents, useT } from 'attendee-common';
import { Input, InputField, Text, VStack } from 'pellucine';
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { RadioSection } from '../../filters/controls/RadioSection';
import { isValidEmail } from './isValidEmail';
import { ReportAdPage } from './ReportAdPage';
import type { ReportAdRoutes } from './ReportAdRoutes';
import { REPORT_CLARIFICATION_MAPPING, REPORT_MAPPING, ReportReason } from './ReportReason';

/**
 * String keys keep their insertion order, so the radio buttons appear in the order in which
 * `ReportReason` declares its members.
 */
const REASONS = Object.values(ReportReason);
/**
 * Counted in UTF-16 code units, as `slice` does: 99 letters and an emoji of two units make 101,
 * the cut leaves half of the emoji, and `cutComment` drops that half too, so 99 remain. The hint
 * below the field repeats this number as text.
 */
const MAX_COMMENT_LENGTH = 100;

export function ReportAdForm({ route, navigation }: NativeStackScreenProps<ReportAdRoutes, 'ReportAdForm'>) {
  const t = useT();
  const { addId } = useHiddenEvents();
  const [reason, setReason] = useState<ReportReason>();
  const [email, setEmail] = useState('');
  const [comment, setComment] = useState('');
  const [wasEmailChecked, setWasEmailChecked] = useState(false);
  const emailField = useRef<TextInputInstance>(null);
  const commentField = useRef<TextInputInstance>(null);
  const isSent = useRef(false);
  // False until the first attempt to submit, so that a half-typed address isn't marked. After that
  // it follows every change of the text.
  const isEmailInvalid = wasEmailChecked && !isValidEmail(email);

  function submit(finalComment: string) {
    // The send key of the keyboard works even while the button is disabled, so the button's
    // conditions are tested again here.
    if (!reason || !email || !route.params || isSent.current) return;
    setWasEmailChecked(true);
    // The focus scrolls the marked field into view.
    if (!isValidEmail(email)) return emailField.current?.focus();
    // Set only once the address has passed, so that a rejected one can be corrected and submitted
    // again.
    isSent.current = true;
    const { metadata, engagementInterface, engagementSubInterface, engagementRetrivalContext } = route.params;
    EngagementClient.send(
      EngagementAction.REPORT_AD,
      { ...metadata, feedback_context: { email, comment: finalComment, reason } },
      engagementInterface,
      engagementSubInterface,
      engagementRetrivalContext,
    );
    addId(metadata.event_id);
    // The parent navigator holds the whole report flow, so the info page closes along with the
    // form. Going back on `navigation` itself would only return to the info page.
    navigation.getParent()?.goBack();
  }

  return (
    <ReportAdPage
      heading="Report this ad"
      buttonTitle={t('Submit report')}
      isButtonDisabled={!reason || !email}
      onButtonPress={() => submit(comment)}
    >
      <Text>
        {t(
          'Help Quorvia investigate this ad by choosing a reason for the report and briefly explaining your concern.',
        )}
      </Text>
      <RadioSection
        title={t('Violation reason')}
        dataKeys={REASONS}
        getDataItemTitle={key => REPORT_MAPPING[key]}
        info={key => REPORT_CLARIFICATION_MAPPING[key]}
        selected={reason}
        setSelected={setReason}
        labelRight
        sendEvents={false}
      />
      <Input size="lg" isInvalid={isEmailInvalid}>
        <InputField
          ref={emailField}
          placeholder={t('Email')}
          accessibilityLabel={t('Email')}
          value={email}
          // An address that the keyboard suggests ends with a blank.
          onChangeText={text => setEmail(text.trim())}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          returnKeyType="next"
          enablesReturnKeyAutomatically
          submitBehavior="submit"
          onSubmitEditing={() => commentField.current?.focus()}
        />
      </Input>
      <VStack gap={4}>
        <Input size="lg">
          <InputField
            ref={commentField}
            placeholder={t('Comments (optional)')}
            accessibilityLabel={t('Comments (optional)')}
            value={comment}
            onChangeText={text => setComment(cutComment(text))}
            returnKeyType="send"
            // The last change may have come in the same task, before React renders.
            onSubmitEditing={({ nativeEvent }) => submit(cutComment(nativeEvent.text))}
          />
        </Input>
        <Text size="xs">{t('100 characters maximum')}</Text>
      </VStack>
    </ReportAdPage>
  );
}

/** Half an emoji at the end is not valid text, and the host couldn't encode it. */
const cutComment = (text: string) => text.slice(0, MAX_COMMENT_LENGTH).replace(/[\uD800-\uDBFF]$/, '');
