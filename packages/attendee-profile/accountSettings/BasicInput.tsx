import { Box, InputField, Text } from 'pellucine';

interface Props {
  label: string;
  value: string;
  /** Shows the value as plain text. */
  isDisabled?: boolean;
  placeholder?: string;
  type?: 'text';
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
}

/** An outlined box with the label above the value. */
export function BasicInput({ label, value, isDisabled, placeholder, type, onChangeText, onBlur }: Props) {
  const labelId = `label-${label.toLowerCase().replace(/\s+/g, '-')}`;
  return (
    <Box borderWidth={1} borderColor="$lightBorderStrong" borderRadius="$md" px="$3" py="$2">
      <Text nativeID={labelId} size="xs" color="$fgLightMuted">
        {label}
      </Text>
      {isDisabled ? (
        <Text minHeight={24}>{value}</Text>
      ) : (
        <InputField
          type={type}
          // iOS knows no labels by id.
          accessibilityLabel={label}
          accessibilityLabelledBy={labelId}
          accessibilityHint={label}
          placeholder={placeholder}
          px={0}
          h={24}
          value={value}
          onChangeText={onChangeText}
          onBlur={onBlur}
        />
      )}
    </Box>
  );
}
