/*
 * Checks the colours of a gradient on their way from the caller's strings to the native gradient,
 * and the headline that is built on top of them. The expected colours are read by `stops` from the
 * rendered native element, so processing, splitting into opacity and drawing are covered together.
 * A headline shows no bands until its lines are known, so its tests either send a layout event by
 * hand or pass lines of an earlier measurement.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { poseAs } from '../../testing';
import { GradientBackgroundText } from './GradientBackgroundText';
import { LinearGradient } from './LinearGradient';
import { processLinearGradientColors } from './processLinearGradientColors';

afterEach(() => jest.restoreAllMocks());

// Android's numbers are signed 32-bit ARGB: 0xffff5e30 less 2^32 is -0xa1d0. An alpha of 0.4 is
// 102 of 255, or 0x66.
it.each([
  ['ios', ['#FF5E30', 'rgba(0, 0, 0, 0.4)', 'transparent']],
  ['android', [-0xa1d0, 0x66000000, 0]],
] as const)(
  'gives colours in the form of %s, and names the one that it cannot read',
  (platform, processed) => {
    poseAs(platform);
    expect(processLinearGradientColors(['#FF5E30', 'rgba(0, 0, 0, 0.4)', 'transparent'])).toEqual(processed);
    expect(() => processLinearGradientColors(['#000', 'sunrise'])).toThrow(
      'processLinearGradientColors: invalid color at index 1',
    );
  },
);

it.each(['ios', 'android'] as const)('keeps the transparency of a colour on %s', platform => {
  poseAs(platform);
  render(<LinearGradient colors={processLinearGradientColors(['#FF5E30', 'rgba(0, 0, 0, 0.4)'])} />);
  expect(stops()).toEqual(['ffff5e30', '66000000']);
});

describe('a headline', () => {
  const headline = {
    text: 'NIGHTS ON THE HARBOUR',
    fontFamily: 'FoundersGroteskR-Semibold',
    fontSize: 20,
    lineHeight: 28,
    color: 'black',
    maxLines: 2,
    testId: 'line',
    gradientStartColor: '#FF5E30',
    gradientEndColor: '#EAF5BE',
  };
  // The measuring copy is hidden from accessibility, so the query finds it only with
  // `includeHiddenElements`.
  const layOut = (...lines: string[]) =>
    fireEvent(screen.getByText(headline.text, { includeHiddenElements: true }), 'textLayout', {
      nativeEvent: { lines: lines.map(text => ({ text })) },
    });

  it('stands on bands that change sides, and hands its lines on', () => {
    const setTextLines = jest.fn();
    render(<GradientBackgroundText {...headline} setTextLines={setTextLines} />);
    // A layout without lines is dropped before it is stored or handed on, which is why
    // `setTextLines` has a single call at the end.
    layOut();
    expect(screen.queryByTestId('line')).toBeNull();

    layOut('NIGHTS ON ', 'THE HARBOUR');
    expect(screen.getAllByTestId('line')).toHaveLength(2);
    // A band trims its line, while `setTextLines` gets it with the space at its end.
    expect(screen.getByText('NIGHTS ON')).toBeTruthy();
    expect(stops()).toEqual(['ffff5e30', 'ffeaf5be', 'ffeaf5be', 'ffff5e30']);
    expect(setTextLines.mock.calls).toEqual([[['NIGHTS ON ', 'THE HARBOUR']]]);
  });

  it('keeps to its greatest number of lines where the phone reports more', () => {
    render(<GradientBackgroundText {...headline} />);
    // With a limit of 2 the first line stays, and 'ON THE ' and 'HARBOUR' are joined into the
    // second.
    layOut('NIGHTS ', 'ON THE ', 'HARBOUR');
    expect(screen.getAllByTestId('line')).toHaveLength(2);
    expect(screen.getByText('ON THE HARBOUR')).toHaveProp('numberOfLines', 1);
  });

  it('loses its bands, and not the screen, to a colour that nobody can read', () => {
    // One unreadable colour turns both into transparent. The default lines bring up a band without
    // any layout event.
    render(
      <GradientBackgroundText {...headline} gradientStartColor="sunrise" defaultTextLines={['NIGHTS']} />,
    );
    expect(screen.getByText('NIGHTS')).toBeTruthy();
    expect(stops()).toEqual(['00000000', '00000000']);
  });
});

/** The colours that reach the native gradients, as alpha, red, green and blue. */
function stops() {
  // The native prop alternates offset and colour, so the odd places hold the colours. `>>> 0`
  // makes a negative number unsigned before it is written in hex, and the padding keeps the zeros
  // of a transparent one.
  const gradients = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSVGLinearGradient');
  return gradients
    .flatMap(({ props }) => props.gradient as number[])
    .filter((_, index) => index % 2 === 1)
    .map(color => (color >>> 0).toString(16).padStart(8, '0'));
}
