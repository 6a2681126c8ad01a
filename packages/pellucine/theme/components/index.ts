import type { ComponentStyle } from '../ComponentStyle';
import * as button from './button';
import * as icon from './icon';
import * as layout from './layout';
import * as text from './text';

/** The style of each component of the kit under the component's name. */
export const componentStyles = {
  Box: layout.Box,
  Button: button.Button,
  ButtonGroup: button.ButtonGroup,
  ButtonGroupHSpacer: button.ButtonGroupHSpacer,
  ButtonGroupVSpacer: button.ButtonGroupVSpacer,
  ButtonIcon: button.ButtonIcon,
  ButtonSpinner: button.ButtonSpinner,
  ButtonText: button.ButtonText,
  Card: layout.Card,
  Center: layout.Center,
  Divider: layout.Divider,
  FlatList: layout.FlatList,
  HStack: layout.HStack,
  Heading: text.Heading,
  BaseIcon: icon.BaseIcon,
  Icon: icon.Icon,
  KeyboardAvoidingView: layout.KeyboardAvoidingView,
  Link: text.Link,
  LinkText: text.LinkText,
  Pressable: layout.Pressable,
  ScrollView: layout.ScrollView,
  SectionList: layout.SectionList,
  StatusBar: layout.StatusBar,
  Text: text.Text,
  VStack: layout.VStack,
  View: layout.View,
  InputAccessoryView: layout.InputAccessoryView,
  SafeAreaView: layout.SafeAreaView,
  RefreshControl: layout.RefreshControl,
  VirtualizedList: layout.VirtualizedList,
} satisfies Record<string, ComponentStyle>;

export type ComponentStyleName = keyof typeof componentStyles;
