import type { ComponentStyle } from '../ComponentStyle';
import * as actionsheet from './actionsheet';
import * as alert from './alert';
import * as avatar from './avatar';
import * as badge from './badge';
import * as button from './button';
import * as checkbox from './checkbox';
import * as formControl from './formControl';
import * as icon from './icon';
import * as image from './image';
import * as input from './input';
import * as layout from './layout';
import * as progress from './progress';
import * as radio from './radio';
import * as select from './select';
import * as selectActionsheet from './selectActionsheet';
import * as switchStyles from './switch';
import * as text from './text';
import * as toast from './toast';

/** The style of each component of the kit under the component's name. */
export const componentStyles = {
  Actionsheet: actionsheet.Actionsheet,
  ActionsheetBackdrop: actionsheet.ActionsheetBackdrop,
  ActionsheetContent: actionsheet.ActionsheetContent,
  ActionsheetDragIndicator: actionsheet.ActionsheetDragIndicator,
  ActionsheetFlatList: actionsheet.ActionsheetFlatList,
  ActionsheetIcon: actionsheet.ActionsheetIcon,
  ActionsheetIndicatorWrapper: actionsheet.ActionsheetIndicatorWrapper,
  ActionsheetItem: actionsheet.ActionsheetItem,
  ActionsheetItemText: actionsheet.ActionsheetItemText,
  ActionsheetScrollView: actionsheet.ActionsheetScrollView,
  ActionsheetSectionHeaderText: actionsheet.ActionsheetSectionHeaderText,
  ActionsheetSectionList: actionsheet.ActionsheetSectionList,
  ActionsheetVirtualizedList: actionsheet.ActionsheetVirtualizedList,
  Alert: alert.Alert,
  AlertIcon: alert.AlertIcon,
  AlertText: alert.AlertText,
  Avatar: avatar.Avatar,
  AvatarBadge: avatar.AvatarBadge,
  AvatarFallbackText: avatar.AvatarFallbackText,
  AvatarGroup: avatar.AvatarGroup,
  AvatarImage: avatar.AvatarImage,
  Badge: badge.Badge,
  BadgeIcon: badge.BadgeIcon,
  BadgeText: badge.BadgeText,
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
  Checkbox: checkbox.Checkbox,
  CheckboxGroup: checkbox.CheckboxGroup,
  CheckboxIcon: checkbox.CheckboxIcon,
  CheckboxIndicator: checkbox.CheckboxIndicator,
  CheckboxLabel: checkbox.CheckboxLabel,
  Divider: layout.Divider,
  FlatList: layout.FlatList,
  FormControl: formControl.FormControl,
  FormControlError: formControl.FormControlError,
  FormControlErrorIcon: formControl.FormControlErrorIcon,
  FormControlErrorText: formControl.FormControlErrorText,
  FormControlHelper: formControl.FormControlHelper,
  FormControlHelperText: formControl.FormControlHelperText,
  FormControlLabel: formControl.FormControlLabel,
  FormControlLabelText: formControl.FormControlLabelText,
  HStack: layout.HStack,
  Heading: text.Heading,
  BaseIcon: icon.BaseIcon,
  Icon: icon.Icon,
  Image: image.Image,
  Input: input.Input,
  InputField: input.InputField,
  InputIcon: input.InputIcon,
  InputSlot: input.InputSlot,
  KeyboardAvoidingView: layout.KeyboardAvoidingView,
  Link: text.Link,
  LinkText: text.LinkText,
  Pressable: layout.Pressable,
  Progress: progress.Progress,
  ProgressFilledTrack: progress.ProgressFilledTrack,
  Radio: radio.Radio,
  RadioGroup: radio.RadioGroup,
  RadioIcon: radio.RadioIcon,
  RadioIndicator: radio.RadioIndicator,
  RadioLabel: radio.RadioLabel,
  ScrollView: layout.ScrollView,
  SectionList: layout.SectionList,
  Select: select.Select,
  SelectActionsheet: selectActionsheet.SelectActionsheet,
  SelectActionsheetBackdrop: selectActionsheet.SelectActionsheetBackdrop,
  SelectActionsheetContent: selectActionsheet.SelectActionsheetContent,
  SelectActionsheetDragIndicator: selectActionsheet.SelectActionsheetDragIndicator,
  SelectActionsheetFlatList: selectActionsheet.SelectActionsheetFlatList,
  SelectActionsheetIcon: selectActionsheet.SelectActionsheetIcon,
  SelectActionsheetIndicatorWrapper: selectActionsheet.SelectActionsheetIndicatorWrapper,
  SelectActionsheetItem: selectActionsheet.SelectActionsheetItem,
  SelectActionsheetItemText: selectActionsheet.SelectActionsheetItemText,
  SelectActionsheetScrollView: selectActionsheet.SelectActionsheetScrollView,
  SelectActionsheetSectionHeaderText: selectActionsheet.SelectActionsheetSectionHeaderText,
  SelectActionsheetSectionList: selectActionsheet.SelectActionsheetSectionList,
  SelectActionsheetVirtualizedList: selectActionsheet.SelectActionsheetVirtualizedList,
  SelectIcon: select.SelectIcon,
  SelectInput: select.SelectInput,
  SelectTrigger: select.SelectTrigger,
  Spinner: progress.Spinner,
  StatusBar: layout.StatusBar,
  Switch: switchStyles.Switch,
  Text: text.Text,
  Textarea: input.Textarea,
  TextareaInput: input.TextareaInput,
  Toast: toast.Toast,
  ToastDescription: toast.ToastDescription,
  ToastTitle: toast.ToastTitle,
  VStack: layout.VStack,
  View: layout.View,
  ImageBackground: image.ImageBackground,
  InputAccessoryView: layout.InputAccessoryView,
  SafeAreaView: layout.SafeAreaView,
  RefreshControl: layout.RefreshControl,
  VirtualizedList: layout.VirtualizedList,
} satisfies Record<string, ComponentStyle>;

export type ComponentStyleName = keyof typeof componentStyles;
