/*
 * Guards against two icons on one screen sharing a gradient id, which would let one depend on the
 * other's definition.
 */
import { render, screen } from '@testing-library/react-native';
import { LinearGradient } from 'react-native-svg';
import { GoogleWalletIcon } from './GoogleWalletIcon';

it('fills each icon from a gradient of its own', () => {
  render(
    <>
      <GoogleWalletIcon />
      <GoogleWalletIcon />
    </>,
  );
  // The matches come in the order of rendering.
  const [first, second] = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.id);
  expect(first).not.toBe(second);
  expect(screen.UNSAFE_getByProps({ fill: `url(#${second})` })).toBeTruthy();
});
