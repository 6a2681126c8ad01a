import { useMixedLinkTo, useT } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { SavedTitle } from '../SavedTitle';
import { Colors } from '../styles';
import { SaveYourFaves } from './SaveYourFaves';

export function EmptyStateAuthenticated() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <View style={styles.screen}>
      <SavedTitle />
      <SaveYourFaves buttonLabel={t('Find some fun!')} onPress={() => linkTo('/home')} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Background.Primary },
});
