/*
 * Shows the three things that open from a trigger: a menu, a popover and a select. Menu and
 * popover call a function with the props that their trigger needs, and the button spreads them to
 * become that trigger. The menu and the select write each choice into state, and the specimen
 * shows it as text, which proves that the choice came through.
 */
import {
  Button,
  ButtonText,
  FormControl,
  FormControlLabel,
  FormControlLabelText,
  Icon,
  icons,
  Menu,
  MenuItem,
  MenuItemLabel,
  Popover,
  PopoverBackdrop,
  PopoverBody,
  PopoverContent,
  Pressable,
  Select,
  SelectBackdrop,
  SelectContent,
  SelectDragIndicator,
  SelectDragIndicatorWrapper,
  SelectIcon,
  SelectItem,
  SelectPortal,
  SelectTrigger,
  Text,
} from 'pellucine';
import { useState } from 'react';
import { Specimen, Specimens } from './Specimens';

/**
 * The select's states work as objects of props whose joined keys give the name, with "at rest" for
 * the object that has none. The popover keeps no state here: it opens and closes through the
 * trigger props and its backdrop.
 */
export function MenusSection() {
  return (
    <>
      <Specimens title="Menu">
        <Specimen name="bottom">
          <Actions name="Guide options" placement="bottom" />
        </Specimen>
        <Specimen name="top right, at the edge" wide>
          <Actions name="Ad options" placement="top right" />
        </Specimen>
      </Specimens>
      <Specimens title="Popover">
        <Specimen name="bottom">
          <Popover
            placement="bottom"
            trigger={trigger => (
              <Button size="sm" variant="link" {...trigger}>
                <ButtonText>PROMOTED</ButtonText>
              </Button>
            )}
          >
            <PopoverBackdrop accessibilityLabel="Close popover" />
            <PopoverContent accessibilityLabel="About promoted events">
              <PopoverBody>
                <Text size="sm">Business owners and event organizers paid for these ads</Text>
              </PopoverBody>
            </PopoverContent>
          </Popover>
        </Specimen>
      </Specimens>
      <Specimens title="Select">
        {[{}, { isInvalid: true }, { isDisabled: true }].map(state => (
          <Specimen key={Object.keys(state).join()} name={Object.keys(state).join() || 'at rest'} wide>
            <Reasons {...state} />
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}

/**
 * The names are keys, labels and the text reported after a choice, so no two may be the same.
 */
const actions = [
  { name: 'Hide this ad', icon: icons.EyeOffIcon },
  { name: 'Report ad', icon: icons.FlagIcon },
  { name: 'Share', icon: icons.custom.ActionShare },
];

/**
 * The trigger's props are spread last, so that the menu's own handlers and attributes win over
 * those written before them. Inside the loop, name means the action and no longer the menu. A menu
 * item holds an icon and a label rather than a plain string, so textValue repeats its name as
 * text.
 */
function Actions({ name, placement }: { name: string; placement: 'bottom' | 'top right' }) {
  // Reads "Nothing chosen" at first, and "Share chosen" after a press on Share.
  const [chosen, setChosen] = useState('Nothing');
  return (
    <>
      <Menu
        placement={placement}
        accessibilityLabel={name}
        trigger={trigger => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={name}
            alignSelf="flex-end"
            p="$2.5"
            {...trigger}
          >
            <Icon as={icons.Ellipsis} size="lg" />
          </Pressable>
        )}
      >
        {actions.map(({ name, icon }) => (
          <MenuItem key={name} textValue={name} onPress={() => setChosen(name)}>
            <Icon as={icon} size="sm" />
            <MenuItemLabel>{name}</MenuItemLabel>
          </MenuItem>
        ))}
      </Menu>
      <Text size="sm">{chosen} chosen</Text>
    </>
  );
}

/**
 * Fourteen entries make a long list for the sheet. Each text is key, label and value at once, so
 * it has to be unique.
 */
const reasons = [
  'I bought the wrong ticket',
  'I can no longer attend',
  'The event was cancelled',
  'The event was postponed',
  'The event was not as described',
  'I was charged twice',
  'I never got my ticket',
  'The venue has changed',
  'The line-up has changed',
  'I was turned away at the door',
  'Somebody else bought tickets for me',
  'The price has dropped since',
  'I am ill',
  'Another reason',
];

/**
 * The state goes to the form control and not to the select, so the specimen depends on the control
 * to hand isInvalid and isDisabled down.
 */
function Reasons(state: { isInvalid?: boolean; isDisabled?: boolean }) {
  // Undefined until something is chosen, and that decides two things in the trigger: the text
  // falls back to "Select one", and its colour to the muted one. The trigger holds a plain Text,
  // so it has to be filled from this state.
  const [reason, setReason] = useState<string>();
  return (
    <FormControl isRequired {...state}>
      <FormControlLabel>
        <FormControlLabelText>Reason</FormControlLabelText>
      </FormControlLabel>
      <Select selectedValue={reason} onValueChange={setReason}>
        <SelectTrigger>
          <Text flex={1} px="$3" color={reason ? '$fgLightBase' : '$fgLightMuted'}>
            {reason ?? 'Select one'}
          </Text>
          <SelectIcon as={icons.ChevronDownIcon} />
        </SelectTrigger>
        <SelectPortal>
          <SelectBackdrop />
          <SelectContent accessibilityLabel="Reason">
            <SelectDragIndicatorWrapper>
              <SelectDragIndicator />
            </SelectDragIndicatorWrapper>
            {reasons.map(text => (
              <SelectItem key={text} label={text} value={text} />
            ))}
          </SelectContent>
        </SelectPortal>
      </Select>
    </FormControl>
  );
}
