/*
 * Draws the profile's tabs without keeping a selection of its own: the parent owns the selected
 * key, and a press only reports the wanted one through onTabChange. Collections appears only if
 * the provider's hook enables it, while Events and About are always there. An item marks its
 * selection by text colour, underline and accessibility state.
 */
import { color, useT } from 'attendee-common';
import { Button, ButtonText, HStack } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { useIsCollectionsTabEnabled } from '../provider/OrganizerProfileProvider';

/**
 * The profile view also looks up its analytics screen by these keys, so a new tab needs an entry
 * there and content in the scroll view.
 */
export type TabKey = 'events' | 'collections' | 'about';

interface Props {
  selectedTab: TabKey;
  onTabChange: (tab: TabKey) => void;
}

export function OrganizerProfileTabBar({ selectedTab, onTabChange }: Props) {
  const t = useT();
  const hasCollections = useIsCollectionsTabEnabled();
  return (
    <HStack accessibilityRole="tablist" bg={color.background.bgBase}>
      <TabBarItem
        title={t('Events')}
        isSelected={selectedTab === 'events'}
        onPress={() => onTabChange('events')}
      />
      {hasCollections && (
        <TabBarItem
          title={t('Collections')}
          isSelected={selectedTab === 'collections'}
          onPress={() => onTabChange('collections')}
        />
      )}
      <TabBarItem
        title={t('About')}
        isSelected={selectedTab === 'about'}
        onPress={() => onTabChange('about')}
      />
    </HStack>
  );
}

interface TabBarItemProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

function TabBarItem({ title, isSelected, onPress }: TabBarItemProps) {
  // The tabs share the width equally, a half each for two and a third each for three.
  return (
    <View style={styles.tab}>
      <Button
        variant="link"
        borderRadius={0}
        px="$1"
        // Not to the sides, where the next tab begins.
        hitSlop={{ top: 2, bottom: 2 }}
        accessibilityRole="tab"
        accessibilityState={{ selected: isSelected }}
        onPress={onPress}
      >
        <ButtonText
          color={isSelected ? '$fgLightBase' : '$lightTertiary'}
          fontFamily="$medium"
          numberOfLines={1}
          ellipsizeMode="middle"
          // At a larger text size, three titles don't fit beside each other on a small phone.
          maxFontSizeMultiplier={1.25}
        >
          {title}
        </ButtonText>
      </Button>
      <View style={[styles.underline, isSelected && styles.selectedUnderline]} />
    </View>
  );
}

/**
 * selectedUnderline comes second in the style array and so overrides colour and opacity, while the
 * height of 2 stays and nothing moves on selection.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  underline: { height: 2, backgroundColor: 'grey', opacity: 0.5 },
  selectedUnderline: { backgroundColor: '#F05537', opacity: 1 },
});
