/*
 * Small building blocks for the facts on ticket and order screens: groups that stack or line up
 * their children, texts in two sizes, and a text that acts as a button. They keep no state; what
 * they show comes from their props.
 */
import { HStack, Icon, icons, Pressable, Spinner, Text, VStack } from 'pellucine';
import type { ReactNode } from 'react';

interface GroupProps {
  children: ReactNode;
}

interface TextProps {
  title: string;
}

/**
 * Grows and shrinks, so that beside a fixed neighbour in a row it takes the width that is left.
 */
export const TicketVerticalGroup = ({ children }: GroupProps) => (
  <VStack flexGrow={1} flexShrink={1} justifyContent="flex-start">
    {children}
  </VStack>
);

export const TicketHorizontalGroup = ({ children }: GroupProps) => (
  <HStack justifyContent="flex-start">{children}</HStack>
);

export const TicketGeneralAttributesTitle = ({ title }: TextProps) => (
  <Text size="lg" fontFamily="$medium">
    {title}
  </Text>
);

export const TicketGeneralAttributesText = ({ title }: TextProps) => <Text size="sm">{title}</Text>;

/**
 * Being busy swaps the chevron for a spinner and is announced, but onPress stays attached.
 */
export const TicketGeneralAttributesTextButton = ({
  title,
  isBusy = false,
  onPress,
}: TextProps & { isBusy?: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    aria-busy={isBusy}
    alignSelf="flex-start"
    justifyContent="center"
    minHeight={44}
    onPress={onPress}
  >
    <HStack alignItems="center">
      <Text fontFamily="$medium">{title}</Text>
      {isBusy ? <Spinner size="small" ml="$2" /> : <Icon as={icons.ChevronRight} size={20} />}
    </HStack>
  </Pressable>
);
