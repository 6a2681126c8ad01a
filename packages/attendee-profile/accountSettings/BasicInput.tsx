import { Box, InputField, Text } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { TextSkeleton } from '../accountTab/card/TextSkeleton';

interface Props {
  label: string;
  /** Undefined while it is loading. */
  value: string | undefined;
  /** Shows the value as plain text. */
  isDisabled?: boolean;
  placeholder?: string;
  type?: 'text';
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
}

/** An outlined box with the label above the value. */
export function BasicInput({ label, value, isDisabled, placeholder, type, onChangeText, onBlur }: Props) {
  const { fontScale } = useWindowDimensions();
  const labelId = `label-${label.toLowerCase().replace(/\s+/g, '-')}`;
  // Below the label, yet a press on the label reaches the field.
  const place = { px: 12, pt: 8 + 16 * fontScale, pb: 8, minHeight: 16 + 40 * fontScale };
  return (
    <Box borderWidth={1} borderColor="$lightBorderStrong" borderRadius="$md">
      <Text
        nativeID={labelId}
        position="absolute"
        top={8}
        left={12}
        size="xs"
        lineHeight={16}
        color="$fgLightMuted"
      >
        {label}
      </Text>
      {value === undefined && (
        <Box {...place} justifyContent="center">
          <TextSkeleton />
        </Box>
      )}
      {value !== undefined && isDisabled && (
        <Text lineHeight={24} {...place}>
          {value}
        </Text>
      )}
      {value !== undefined && !isDisabled && (
        <InputField
          type={type}
          // iOS knows no labels by id.
          accessibilityLabel={label}
          accessibilityLabelledBy={labelId}
          accessibilityHint={label}
          placeholder={placeholder}
          // iOS "corrects" a name when its field loses the focus.
          autoCorrect={false}
          h="auto"
          {...place}
          value={value}
          onChangeText={onChangeText}
          onBlur={onBlur}
        />
      )}
    </Box>
  );
}
