export type { IconComponent, IconProps } from './icons/IconComponent';
export * as icons from './icons/icons';
export { Box } from './kit/Box';
export { Button, ButtonText } from './kit/Button';
export { HStack } from './kit/HStack';
export { Text } from './kit/Text';
export { VStack } from './kit/VStack';
export { ThemeProvider } from './theme/ThemeProvider';
