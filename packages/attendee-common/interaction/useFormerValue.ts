import { KNOWN_SCREEN_PAUSE_MS } from 'pellucine';
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Returns what the value was a moment ago. Where it differs, something else now stands under the user's finger, and
 * must not take the second tap of a double tap.
 */
export function useFormerValue<Value>(value: Value): Value {
  const [former, setFormer] = useState<Value>(value);
  const hasChanged = former !== value;

  // Not cleared by the next change, which gets a moment of its own.
  useEffect(() => {
    setTimeout(() => setFormer(() => value), KNOWN_SCREEN_PAUSE_MS);
  }, [value]);

  useEffect(() => {
    // VoiceOver activates a control by touching it, and has read it out before.
    if (hasChanged)
      AccessibilityInfo.isScreenReaderEnabled().then(isEnabled => isEnabled && setFormer(() => value));
  }, [hasChanged, value]);

  return former;
}
