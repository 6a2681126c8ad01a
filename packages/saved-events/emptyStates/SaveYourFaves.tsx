/*
 * Lays out the empty Saved screen: the title, and below it a heart icon, a line of text and one
 * button. The caller decides what the button says and does, and how the content is shifted.
 */
import { useT } from 'attendee-common';
import { Button, ButtonText, icons, PellucineIcon, Text, VStack } from 'pellucine';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SavedTitle } from '../SavedTitle';
import { Colors, fontSize, lineHeight } from '../styles';

interface Props {
  /**
   * Shown as it is, so the caller has to translate it.
   */
  buttonLabel: string;
  onPress: () => void;
  /**
   * For a caller whose surroundings don't already keep clear of the status bar. SavedEventsScreen
   * pads itself, so its empty state leaves this out.
   */
  paddingTop?: number;
  /** Of what stands below the title. */
  style?: StyleProp<ViewStyle>;
}

/** The Saved screen without events. It says what saving is good for. */
export function SaveYourFaves({ buttonLabel, onPress, paddingTop, style }: Props) {
  const t = useT();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.column, { paddingTop }]}>
      <SavedTitle />
      <VStack space="sm" style={[styles.middle, style]}>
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
    </ScrollView>
  );
}

/**
 * With flexGrow the column fills the screen, which lets the middle part centre itself, yet it can
 * still outgrow the screen and scroll. The scale changes the drawing of the icon but not its
 * layout, so the fixed box reserves the room, and the origin at the top left makes the icon grow
 * to the right and downwards.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Background.Primary },
  column: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 32, height: 32 },
  enlarged: { transform: [{ scale: 1.35 }], transformOrigin: 'top left' },
});
