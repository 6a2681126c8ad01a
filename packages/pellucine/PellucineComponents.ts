export { CheckboxCustom } from './controls/CheckboxCustom';
export { LabeledInput } from './controls/LabeledInput';
export { PellucineIcon } from './controls/PellucineIcon';
export { RadioButtonCustom } from './controls/RadioButtonCustom';
export { SwitchCustom } from './controls/SwitchCustom';
export { createIcon } from './icons/createIcon';
export { Alert, AlertIcon, AlertText } from './kit/Alert';
export { Avatar, AvatarBadge, AvatarFallbackText, AvatarImage } from './kit/Avatar';
export { Badge, BadgeIcon, BadgeText } from './kit/Badge';
export { Box } from './kit/Box';
export { Button, ButtonGroup, ButtonIcon, ButtonSpinner, ButtonText } from './kit/Button';
export { Card } from './kit/Card';
export { Center } from './kit/Center';
export { Checkbox, CheckboxIcon, CheckboxIndicator, CheckboxLabel } from './kit/Checkbox';
export { CheckboxGroup } from './kit/CheckboxGroup';
export { Divider } from './kit/Divider';
export {
  FormControl,
  FormControlError,
  FormControlErrorIcon,
  FormControlErrorText,
  FormControlHelper,
  FormControlHelperText,
  FormControlLabel,
  FormControlLabelText,
} from './kit/FormControl';
export { Heading } from './kit/Heading';
export { HStack } from './kit/HStack';
export { Icon } from './kit/Icon';
export { Image } from './kit/Image';
export { ImageBackground } from './kit/ImageBackground';
export { Input, InputField, InputIcon, InputSlot } from './kit/Input';
export { KeyboardAvoidingView } from './kit/KeyboardAvoidingView';
export { AlertCircleIcon, CheckIcon, CircleIcon, ThreeDotsIcon } from './kit/kitIcons';
export { Pressable } from './kit/Pressable';
export { Radio, RadioIcon, RadioIndicator, RadioLabel } from './kit/Radio';
export { RadioGroup } from './kit/RadioGroup';
export { RefreshControl } from './kit/RefreshControl';
export { SafeAreaView } from './kit/SafeAreaView';
export { ScrollView } from './kit/ScrollView';
export { Spinner } from './kit/Spinner';
export { Switch } from './kit/Switch';
export { Text } from './kit/Text';
export { announce, useAnnouncement } from './kit/useAnnouncement';
export { View } from './kit/View';
export { VStack } from './kit/VStack';
export { Menu, MenuItem, MenuItemLabel } from './overlays/menu/Menu';
export { Modal, ModalBackdrop, ModalBody, ModalContent } from './overlays/modal/Modal';
export { Popover, PopoverBackdrop, PopoverBody, PopoverContent } from './overlays/popover/Popover';
export { Select, SelectIcon, SelectTrigger } from './overlays/select/Select';
export {
  SelectBackdrop,
  SelectContent,
  SelectDragIndicator,
  SelectDragIndicatorWrapper,
  SelectItem,
  SelectPortal,
} from './overlays/select/SelectSheet';
export {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetItem,
  ActionsheetItemText,
  ActionsheetVirtualizedList,
} from './overlays/sheet/Actionsheet';
export { Toast, ToastDescription, ToastTitle } from './overlays/toast/Toast';
export { closeAllToasts, useToast, useToastFooter } from './overlays/toast/ToastHost';
export { useKeyboardOverlap, useKeyboardPadding } from './overlays/useKeyboardOverlap';
