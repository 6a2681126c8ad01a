import { Heading, HStack, type IconComponent } from 'pellucine';
import { SheetCloseButton } from './SheetCloseButton';

interface Props {
  title: string;
  /** Of the title and the cross. Defaults to the theme's. */
  color?: string;
  closeIcon?: IconComponent;
  closeLabel?: string;
}

/** The title of a sheet, and the way out. */
export const SheetHeader = ({ title, color, closeIcon, closeLabel }: Props) => (
  <HStack w="$full" space="md" alignItems="center" justifyContent="space-between">
    <Heading flexShrink={1} color={color}>
      {title}
    </Heading>
    <SheetCloseButton icon={closeIcon} accessibilityLabel={closeLabel} color={color} />
  </HStack>
);
