import { useNavigation } from '@react-navigation/native';
import { color, font, TOP_BAR_HEIGHT, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface Props {
  title?: string;
  testID?: string;
  children: ReactNode;
}

/** The safe area and the header row of the see-all screens. */
export function SeeAllFrame({ title, testID, children }: Props) {
  const t = useT();
  const navigation = useNavigation();

  return (
    <SafeAreaView testID={testID} edges={['top', 'bottom']} style={styles.screen}>
      <View style={styles.header}>
        <Pressable
          testID="back-button"
          accessibilityRole="button"
          accessibilityLabel={t('Back')}
          onPress={() => navigation.goBack()}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <PellucineIcon as={icons.custom.ArrowChevronLeftLarge} size={20} aria-hidden />
        </Pressable>
        {title ? (
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        ) : null}
      </View>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  header: { minHeight: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  back: { width: TOP_BAR_HEIGHT, height: TOP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: { flex: 1, fontFamily: font.family.bold, fontSize: 21, color: color.text.corefgBase },
});
