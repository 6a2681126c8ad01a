import type { ComponentProps } from 'react';
import { Pressable, type PressableProps, Text } from 'react-native';
import { styled } from '../../kit/styled/styled';
import type { TextVariants } from '../../kit/Text';
import { useOverlay } from '../Overlay';
import { Floating, FloatingPanel, type FloatingProps } from '../popover/Floating';
import { useMenuKeys } from './useMenuKeys';

/** A list of actions that opens beside its trigger. Its style props apply to the box around the items. */
export const Menu = styled(MenuOverlay, 'Menu', { animated: true });

type BoxProps = ComponentProps<typeof FloatingPanel>;

function MenuOverlay({
  style,
  motion,
  testID,
  accessibilityLabel,
  children,
  ...props
}: FloatingProps & BoxProps) {
  return (
    <Floating {...props}>
      <MenuBox style={style} motion={motion} testID={testID} accessibilityLabel={accessibilityLabel}>
        {children}
      </MenuBox>
    </Floating>
  );
}

function MenuBox(props: BoxProps) {
  return <FloatingPanel role="menu" {...useMenuKeys()} {...props} />;
}

interface MenuItemProps extends PressableProps {
  /** What the item says, for screen readers and for finding it by typing; needed where it holds no text. */
  textValue?: string;
  /** Whether choosing the item closes the menu. */
  closeOnSelect?: boolean;
}

export const MenuItem = styled(Item, 'MenuItem', {
  pressable: true,
  props: { accessibilityRole: 'menuitem' },
});

function Item({ textValue, closeOnSelect = true, onPress, ...props }: MenuItemProps) {
  const { requestClose } = useOverlay();
  return (
    <Pressable
      accessibilityLabel={textValue}
      {...props}
      onPress={event => {
        if (closeOnSelect) requestClose();
        onPress?.(event);
      }}
    />
  );
}

export const MenuItemLabel = styled<typeof Text, TextVariants>(Text, 'MenuLabel', { on: 'Text' });
