/*
 * Stacks a title directly on its text and ends the pair with a divider, so that several of them
 * form a ruled list.
 */
import { Divider, VStack } from 'pellucine';
import { TicketGeneralAttributesText } from '../screenFrame/attributeTexts/TicketGeneralAttributes';

interface Props {
  title: string;
  text: string;
}

export const TicketAttributeGroupWithDivider = ({ title, text }: Props) => (
  <VStack space="md">
    <VStack>
      <TicketGeneralAttributesText title={title} />
      <TicketGeneralAttributesText title={text} />
    </VStack>
    <Divider />
  </VStack>
);
