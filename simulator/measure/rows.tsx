/*
 * Renders the same thousand rows in two ways, with the components of pellucine and with those of
 * React Native. Both take their texts from one array built at load and give their buttons the same
 * handler, so the two differ in components and styling, not in data. The plain rows look up styles
 * that are created once, while the kit's rows carry theirs as props.
 */
import { Button, ButtonText, HStack, Text, ThemeProvider, VStack } from 'pellucine';
import { Text as PlainText, Pressable, StyleSheet, View } from 'react-native';

/**
 * Row 8 gets the title "Event 8" and the place "Hall 1", since 8 % 7 is 1. Places repeat after
 * seven rows; keys don't.
 */
const rows = Array.from({ length: 1000 }, (_, index) => ({
  key: `row-${index}`,
  title: `Event ${index}`,
  place: `Hall ${index % 7}`,
}));

export const kitRows = () => (
  <ThemeProvider>
    {rows.map(row => (
      <KitRow {...row} key={row.key} />
    ))}
  </ThemeProvider>
);

/**
 * Needs no provider, so it returns the bare array, whose items React tells apart by their keys.
 */
export const plainRows = () => rows.map(row => <PlainRow {...row} key={row.key} />);

function KitRow({ title, place }: { title: string; place: string }) {
  return (
    <HStack space="md" px="$4" py="$2" alignItems="center">
      <VStack flex={1} space="xs">
        <Text size="lg" bold>
          {title}
        </Text>
        <Text size="sm" color="$fgLightMuted">
          {place}
        </Text>
      </VStack>
      <Button size="sm" onPress={open}>
        <ButtonText>Open</ButtonText>
      </Button>
    </HStack>
  );
}

function PlainRow({ title, place }: { title: string; place: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <PlainText style={styles.title}>{title}</PlainText>
        <PlainText style={styles.place}>{place}</PlainText>
      </View>
      <Pressable role="button" style={styles.button} onPress={open}>
        <PlainText style={styles.buttonText}>Open</PlainText>
      </Pressable>
    </View>
  );
}

/**
 * One shared handler without effect, so that no row creates a function of its own. It hides the
 * browser's global open in this module.
 */
function open() {}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 8, alignItems: 'center' },
  texts: { flexDirection: 'column', flex: 1, gap: 4 },
  title: {
    color: '#161719',
    fontFamily: 'FoundersGroteskR-Bold',
    fontSize: 18,
    lineHeight: 28,
    letterSpacing: 0,
  },
  place: {
    color: '#6e6e6d',
    fontFamily: 'FoundersGroteskR-Regular',
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0,
  },
  button: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 999,
    backgroundColor: '#161719',
    borderColor: '#161719',
    paddingHorizontal: 8,
    paddingVertical: 8,
  },
  buttonText: {
    color: '#ffffff',
    fontFamily: 'FoundersGroteskR-Medium',
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0,
    textAlign: 'center',
  },
});
