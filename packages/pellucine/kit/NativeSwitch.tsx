import { useRef } from 'react';
import { Switch, type SwitchProps } from 'react-native';
import { now, pressJudge } from '../pressShield/PressJudge';

/** For how long after a touch the phone can still report the change that it has made. */
const REPORT_TIME = 300;

/**
 * Phones flip a switch by themselves, also at a touch that the press shield ignores. That change is reported to nobody,
 * and since `value` stays the same, React Native flips the switch back.
 */
export function NativeSwitch({ onValueChange, ...props }: SwitchProps) {
  const ignoredUntil = useRef(0);

  function endTouch() {
    if (ignoredUntil.current > now()) ignoredUntil.current = now() + REPORT_TIME;
  }

  return (
    <Switch
      {...props}
      onTouchStart={() => {
        ignoredUntil.current = pressJudge.isIgnoring ? Number.POSITIVE_INFINITY : 0;
      }}
      onTouchEnd={endTouch}
      onTouchCancel={endTouch}
      onValueChange={isOn => {
        if (now() >= ignoredUntil.current) onValueChange?.(isOn);
      }}
    />
  );
}
