import { useT } from 'attendee-common';
import { Button, ButtonText, icons, PellucineIcon, Text, VStack } from 'pellucine';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontSize, lineHeight } from '../styles';

interface Props {
  buttonLabel: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says what saving is good for, in the middle of the room that is left. */
export function SaveYourFaves({ buttonLabel, onPress, style }: Props) {
  const t = useT();
  return (
    <VStack space="sm" style={[styles.column, style]}>
      <View style={styles.icon}>
        <PellucineIcon as={icons.custom.ToggleHeartOff} size="lg" style={styles.enlarged} />
      </View>
      <Text
        fontFamily="$medium"
        fontSize={fontSize.lg}
        lineHeight={lineHeight.lg}
        textAlign="center"
        width="75%"
        maxWidth={277}
      >
        {t('Save your faves so you don’t forget later')}
      </Text>
      <Button size="md" onPress={onPress}>
        <ButtonText
          fontFamily="$medium"
          fontSize={fontSize.md}
          lineHeight={lineHeight.md}
          letterSpacing={0.15}
        >
          {buttonLabel}
        </ButtonText>
      </Button>
    </VStack>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 32, height: 32 },
  enlarged: { transform: [{ scale: 1.35 }], transformOrigin: 'top left' },
});
