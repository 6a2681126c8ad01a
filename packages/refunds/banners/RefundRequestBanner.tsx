import { useLineLimit, useT, useWrappingTexts } from 'attendee-common';
import { announce, HStack, type IconComponent, Text, ThemeProvider, VStack } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface Props {
  title?: string;
  text?: string;
  /** The call to action, with `onPress`. */
  cta?: string;
  icon?: IconComponent;
  /** How often the user has tried on this visit. Each outcome is read out, but not that of an earlier visit. */
  attempts?: number;
  onPress?: () => void;
}

/** Says where a refund or a cancellation stands. The whole card is one button where it leads on. */
export function RefundRequestBanner({ title, text, cta, icon: Icon, attempts = 0, onPress }: Props) {
  const t = useT();
  const { core, inverse, opportunity } = useSemanticColors();
  const titleLines = useLineLimit(1);
  const label = title ?? text ?? '';
  useEffect(() => {
    if (attempts > 0) announce(label);
  }, [attempts, label]);
  return (
    <ThemeProvider>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint={onPress && t('Tap to open {cta}', { cta: cta ?? '' })}
        disabled={!onPress}
        onPress={onPress}
        android_ripple={{ color: inverse.action.pressed }}
        style={({ pressed }) => [
          styles.card,
          { backgroundColor: core.background.raised },
          pressed && styles.pressed,
        ]}
      >
        <HStack space="md" alignItems="center" flexWrap="wrap">
          {Icon && <Icon color={opportunity.base} width={20} height={20} />}
          {/* At large type the call to action stands below, or it would leave a word a line. */}
          <VStack style={useWrappingTexts(TEXT_WIDTH)}>
            {title && (
              <Text
                accessibilityRole="header"
                bold
                numberOfLines={titleLines}
                style={{ color: opportunity.base }}
              >
                {title}
              </Text>
            )}
            {text && <Text style={{ color: core.foreground.base }}>{text}</Text>}
          </VStack>
          {cta && (
            <Text fontFamily="$semibold" underline style={{ color: core.action.base }}>
              {cta}
            </Text>
          )}
        </HStack>
      </Pressable>
    </ThemeProvider>
  );
}

const TEXT_WIDTH = 110;

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 16 },
  pressed: { opacity: 0.7, transform: [{ scale: 0.98 }] },
});
