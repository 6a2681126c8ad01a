/*
 * Shows a centred title and body, with an optional icon, image and pill button. The container is a
 * single accessibility element that reads out title and body together. Since this hides the button
 * from screen readers, `activatedBy` gives the container the same handler, and both share one
 * hint.
 */
import { color, font, useT } from 'attendee-common';
import { type IconComponent, PellucineIcon } from 'pellucine';
import { Image, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { activatedBy, DarkPillButton } from './DarkPillButton';

interface Props extends Pick<ViewProps, 'accessibilityLiveRegion'> {
  icon?: IconComponent;
  /** The URI of a remote image. */
  image?: string;
  title: string;
  body: string;
  /** Without it there is no button. */
  onButtonPress?: () => void;
  buttonTitle?: string;
}

export function EmptyStateView({
  icon,
  image,
  title,
  body,
  onButtonPress,
  buttonTitle = '',
  accessibilityLiveRegion,
}: Props) {
  const t = useT();
  // For the title "Retry" the text looked up is "Retry. Tap to perform the action." Without
  // `onButtonPress` it goes unused.
  const hint = t(`${buttonTitle}. Tap to perform the action.`);

  // Spreading an undefined `onButtonPress` adds no props, so the element then offers no action.
  // `image` needs the ternary: with `&&` an empty string would itself be rendered outside a
  // `Text`, which React Native rejects.
  return (
    <View
      accessible
      accessibilityLabel={`${title}. ${body}`}
      accessibilityLiveRegion={accessibilityLiveRegion}
      {...(onButtonPress && activatedBy(onButtonPress, hint))}
      style={styles.container}
    >
      {icon && (
        <View accessibilityRole="image" accessibilityLabel={t('Empty state icon')} style={styles.icon}>
          <PellucineIcon as={icon} size={32} color={color.text.corefgBase} />
        </View>
      )}
      {image ? (
        <Image accessibilityRole="image" source={{ uri: image }} resizeMode="contain" style={styles.image} />
      ) : null}
      <Text accessibilityLabel={title} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.body}>{body}</Text>
      {onButtonPress && (
        <DarkPillButton
          title={buttonTitle}
          accessibilityLabel={buttonTitle}
          accessibilityHint={hint}
          onPress={onButtonPress}
        />
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the container fill spare height, so that `justifyContent` can centre the
 * content.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  icon: { width: 32, height: 32, marginBottom: 16 },
  image: { width: 160, height: 160, marginBottom: 16 },
  title: {
    fontFamily: font.family.bold,
    fontSize: 21,
    lineHeight: 26.25,
    textAlign: 'center',
    color: color.text.corefgBase,
  },
  body: {
    marginTop: 8,
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: color.text.fgSecondary,
  },
});
