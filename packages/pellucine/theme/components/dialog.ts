import type { ComponentStyle } from '../ComponentStyle';
import { appearing, coveringParent, fadingTo } from './motion';

/** A modal and an alert dialog look the same; only what they ask of the user differs. */
export const Modal = {
  base: { width: '$full', height: '$full', justifyContent: 'center', alignItems: 'center' },
  variants: {
    size: {
      xs: { _content: { width: '60%', maxWidth: 320 } },
      sm: { _content: { width: '70%', maxWidth: 400 } },
      md: { _content: { width: '80%', maxWidth: 480 } },
      lg: { _content: { width: '90%', maxWidth: 640 } },
      full: { _content: { width: '$full' } },
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

export const ModalBackdrop = {
  base: { ...coveringParent, ...fadingTo(0.5), backgroundColor: '$bgLightScrim' },
} satisfies ComponentStyle;

export const ModalContent = {
  base: {
    ...appearing,
    maxHeight: '90%',
    overflow: 'hidden',
    borderRadius: '$xl',
    backgroundColor: '$bgLightRaised',
  },
  defaultProps: { softShadow: '3' },
} satisfies ComponentStyle;

export const ModalHeader = {
  base: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: '$4',
    paddingTop: '$4',
    paddingBottom: '$2',
  },
} satisfies ComponentStyle;

export const ModalCloseButton = {
  base: {
    padding: '$2',
    borderRadius: '$full',
    ':hover': { backgroundColor: '$lightActionPressFill' },
    ':active': { backgroundColor: '$lightActionPressFill' },
    _icon: { color: '$fgLightBase' },
  },
} satisfies ComponentStyle;

export const ModalBody = {
  base: { padding: '$4' },
} satisfies ComponentStyle;

export const ModalFooter = {
  base: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    flexWrap: 'wrap',
    gap: '$2',
    padding: '$4',
  },
} satisfies ComponentStyle;

export const AlertDialog = Modal;
export const AlertDialogBackdrop = ModalBackdrop;
export const AlertDialogContent = ModalContent;
export const AlertDialogHeader = ModalHeader;
export const AlertDialogCloseButton = ModalCloseButton;
export const AlertDialogBody = ModalBody;
export const AlertDialogFooter = ModalFooter;
