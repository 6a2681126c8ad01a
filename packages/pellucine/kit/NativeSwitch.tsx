import { useRef } from 'react';
import { Switch, type SwitchProps } from 'react-native';
import { pressJudge } from '../pressShield/PressJudge';

/** For how long after a touch the phone can still report the change that it has made. */
const REPORT_TIME = 300;

/**
 * Phones flip a switch by themselves, also at a touch that the press shield ignores. That change is reported to nobody,
 * and since `value` stays the same, React Native flips the switch back.
 */
export function NativeSwitch({ onValueChange, ...props }: SwitchProps) {
  const touch = useRef({ isIgnored: false });

  function endTouch() {
    const ended = touch.current;
    // A timer, because a busy phone handles the report late, but still before it.
    setTimeout(() => {
      ended.isIgnored = false;
    }, REPORT_TIME);
  }

  return (
    <Switch
      // iOS reuses its switches. After one that was `accessible`, VoiceOver can't reach one that doesn't say so.
      accessible
      {...props}
      onTouchStart={() => {
        touch.current = { isIgnored: pressJudge.isIgnoring };
      }}
      onTouchEnd={endTouch}
      onTouchCancel={endTouch}
      onValueChange={isOn => {
        if (!touch.current.isIgnored) onValueChange?.(isOn);
      }}
    />
  );
}
