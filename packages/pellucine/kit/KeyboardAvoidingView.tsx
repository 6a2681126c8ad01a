/*
 * The native view, renamed on import because the styled one takes its name.
 */
import { KeyboardAvoidingView as NativeKeyboardAvoidingView } from 'react-native';
import { styled } from './styled/styled';

export const KeyboardAvoidingView = styled(NativeKeyboardAvoidingView, 'KeyboardAvoidingView');
