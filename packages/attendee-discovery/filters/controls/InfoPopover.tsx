/*
 * Renders an icon button as the trigger of a popover that holds the given text. The same text
 * labels the icon, so a screen reader user gets it without opening anything.
 */
import { useT } from 'attendee-common';
import { icons, PellucineIcon, Popover, PopoverBackdrop, PopoverBody, PopoverContent, Text } from 'pellucine';
import { Pressable } from 'react-native';

/** An information icon that opens its text below it. */
export function InfoPopover({ text, testID }: { text: string; testID: string }) {
  const t = useT();
  // `triggerProps` is spread last, so a prop that Popover passes replaces one of the same name set
  // here. Keep it last when adding props to the trigger.
  return (
    <Popover
      testID={testID}
      placement="bottom"
      trigger={triggerProps => (
        <Pressable accessibilityRole="button" accessibilityLabel={text} hitSlop={12} {...triggerProps}>
          <PellucineIcon as={icons.custom.SymbolInfo} size="lg" aria-hidden />
        </Pressable>
      )}
    >
      <PopoverBackdrop
        accessibilityRole="button"
        accessibilityLabel={t('Close popover', {
          _context: 'Accessibilit label to close popover in a radio section',
        })}
      />
      <PopoverContent accessibilityLabel={`Popover with information about ${text}`}>
        <PopoverBody>
          <Text size="sm">{text}</Text>
        </PopoverBody>
      </PopoverContent>
    </Popover>
  );
}
