/*
 * A card with a title and description for one kind of change. It holds no state: the parent says
 * whether it is selected and reacts to the press.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ChoiceCard } from '../choices/ChoiceCard';
import { Heading, Text } from '../screenKit/texts';

interface Props extends Omit<ViewProps, 'children'> {
  title: string;
  description: string;
  selected: boolean;
  onClick: () => void;
}

/**
 * The remaining props, selected and testID among them, go on to the card.
 */
export function ChangeTypeSelection({ title, description, onClick, ...props }: Props) {
  return (
    <ChoiceCard onPress={onClick} {...props}>
      <View style={styles.texts}>
        <Heading size="md" isTruncated>
          {title}
        </Heading>
        <Text size="sm">{description}</Text>
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 4 } });
