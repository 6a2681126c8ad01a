/*
 * Lays out a toast with a message and, to its left, an optional icon. An icon alone is not enough:
 * without `showIcon`, which is false by default, it stays hidden.
 */
import { Icon, type IconComponent, Toast, ToastTitle } from 'pellucine';
import { color } from '../../palette/color';

export interface SocialGraphToastProps {
  message: string;
  icon?: IconComponent;
  showIcon?: boolean;
}

export function SocialGraphToast({ message, icon, showIcon = false }: SocialGraphToastProps) {
  return (
    <Toast bg="$white" alignItems="center" gap="$3" mx={0}>
      {showIcon && icon && <Icon as={icon} size="sm" color={color.text.fgBase} stroke="transparent" />}
      <ToastTitle flex={1} fontFamily="$regular" color={color.text.fgBase}>
        {message}
      </ToastTitle>
    </Toast>
  );
}
