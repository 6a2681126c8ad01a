import { Heading, HStack } from 'pellucine';
import { SheetCloseButton } from './SheetCloseButton';

interface Props {
  title: string;
  onClose: () => void;
  /** Of the title and the cross. Defaults to the theme's. */
  color?: string;
}

/** The title of a sheet, and the way out. */
export function SheetHeader({ title, onClose, color }: Props) {
  return (
    <HStack w="$full" space="md" alignItems="center" justifyContent="space-between">
      <Heading flexShrink={1} color={color}>
        {title}
      </Heading>
      <SheetCloseButton color={color} onPress={onClose} />
    </HStack>
  );
}
