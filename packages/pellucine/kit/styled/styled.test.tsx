/*
 * Renders styled components inside a theme and checks the flattened style that reaches the native
 * element. The theme is the real config with only the Button and ButtonText styles replaced, so
 * expected numbers come partly from `buttonStyle` and partly from the real tokens. Button shares a
 * scope with ButtonText, which lets the tests follow rules and states from a component into its
 * part.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { ThemeProvider } from '../../ThemeProvider';
import type { ComponentStyle } from '../../theme/ComponentStyle';
import { config } from '../../theme/config';
import { createScope, styled } from './styled';

const Box = styled(View, 'Box');
const Label = styled(Text, 'Text');
const Plain = styled(Pressable, 'Pressable', { pressable: true });

/**
 * Button and ButtonText must name this same object, since a part finds its parent's resolved style
 * through the context's identity.
 */
const ButtonScope = createScope();
const Button = styled<typeof Pressable, { size?: 'sm' | 'lg'; quiet?: boolean }>(Pressable, 'Button', {
  scope: ButtonScope,
  pressable: true,
});
const ButtonText = styled<typeof Text, { size?: 'sm' | 'lg' }>(Text, 'ButtonText', {
  on: 'Text',
  part: [ButtonScope, '_text'],
});

/**
 * With "active" at index 3 and "disabled" at 6 in `states`, the ':active' block weighs 103,
 * ':disabled' 106 and the nested pair 209. The '_android' block adds 0.5, enough to beat the plain
 * rules but no state.
 */
const buttonStyle: ComponentStyle = {
  base: {
    backgroundColor: '$white',
    ':active': { backgroundColor: '$black' },
    ':disabled': { opacity: '$40', ':active': { opacity: 0.2 } },
    _text: { color: '$black', ':active': { color: '$white' } },
    _dark: { backgroundColor: '$red500' },
    _android: { elevation: 2 },
  },
  variants: {
    size: {
      sm: { paddingHorizontal: '$1', _text: { props: { size: 'sm' } } },
      lg: { paddingHorizontal: '$4', _text: { props: { size: 'lg' } } },
    },
    quiet: { true: { backgroundColor: 'transparent' } },
  },
  compoundVariants: [{ when: { size: 'lg', quiet: true }, rules: { margin: '$2' } }],
  defaultProps: { size: 'sm', hardShadow: '5' },
};

/**
 * The `Button` parameter is a style and shadows the component above. ButtonText's red base colour
 * is there to lose against the parent's '_text' rules.
 */
function show(element: ReactElement, Button: ComponentStyle = buttonStyle) {
  const components = { ...config.components, Button, ButtonText: { base: { color: '$red500' } } };
  return render(<ThemeProvider config={{ ...config, components }}>{element}</ThemeProvider>);
}

// Also puts back `Platform.OS`, which the platform test replaces.
afterEach(() => jest.restoreAllMocks());

/**
 * Sends the grant without a release, so the component is still pressed when a test reads its
 * style.
 */
const press = (id: string) =>
  fireEvent(screen.getByTestId(id), 'responderGrant', { persist() {}, nativeEvent: {} });

const styleOf = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style);

test('looks a reference up in the group of its property', () => {
  show(
    <Label
      testID="label"
      p="$md"
      rounded="$3xl"
      w="$1/3"
      h="$px"
      fontSize="$md"
      lineHeight="$md"
      letterSpacing="$lg"
      fontWeight="$bold"
      opacity="$5"
      borderWidth="$2"
      color="white"
    />,
  );
  // "$md" gives a space for `p` but 16 for `fontSize`, because the alias is turned into its
  // property before the group is chosen.
  expect(styleOf('label')).toMatchObject({
    padding: config.tokens.space.md,
    borderRadius: 240,
    width: '33.333%',
    height: 1,
    fontSize: 16,
    lineHeight: 22,
    letterSpacing: 0.2,
    fontWeight: '700',
    opacity: 0.05,
    borderWidth: 2,
    color: 'white',
  });
});

test('leaves a property alone when its group lacks the key', () => {
  // Three ways to miss: an unknown key, a property without a group, and a name that exists only on
  // the object prototype, which `Object.hasOwn` keeps out.
  const missing = { padding: '$nothing', flex: '$1', color: '$constructor' } as object;
  show(<Label testID="label" {...missing} />);
  expect(styleOf('label')).toMatchObject({ color: config.tokens.colors.fgLightBase });
  expect(styleOf('label')).not.toHaveProperty('padding');
  expect(styleOf('label')).not.toHaveProperty('flex');
});

test('brings variants, their combinations and a default shadow', () => {
  show(
    <>
      <Button testID="plain" />
      <Button testID="both" size="lg" quiet hardShadow="1" />
    </>,
  );
  expect(styleOf('plain')).toMatchObject({
    paddingHorizontal: 4,
    backgroundColor: '#ffffff',
    shadowOpacity: 0.2,
  });
  // An unset variant counts as false, so `quiet: true` doesn't hold here and the compound rule
  // stays out.
  expect(styleOf('plain')).not.toHaveProperty('margin');
  expect(styleOf('both')).toMatchObject({
    paddingHorizontal: 16,
    backgroundColor: 'transparent',
    margin: 8,
    shadowOpacity: 0.5,
  });
});

test('lets the caller take back what the theme says about single sides', () => {
  show(<Button testID="button" p="$0" pt="$2" />);
  // `padding` deletes the theme's `paddingHorizontal`. `paddingTop` survives because `applyRules`
  // deletes the sides first and then assigns all the caller's values.
  expect(styleOf('button')).not.toHaveProperty('paddingHorizontal');
  expect(styleOf('button')).toMatchObject({ padding: 0, paddingTop: 8 });
});

test('follows a press, down to the parts inside', () => {
  show(
    <Button testID="button" $active-opacity="$50">
      <ButtonText testID="text">Go</ButtonText>
    </Button>,
  );
  expect(styleOf('button')).toMatchObject({ backgroundColor: '#ffffff' });
  // The default size "sm" reaches the text through the `props` in Button's '_text' rules.
  expect(styleOf('text')).toMatchObject({ color: '#000000', fontSize: 14 });

  press('button');
  expect(styleOf('button')).toMatchObject({ backgroundColor: '#000000', opacity: 0.5 });
  expect(styleOf('text')).toMatchObject({ color: '#ffffff' });
});

test('takes functions of the touch for style and children', () => {
  show(
    <Plain testID="row" p="$1" style={({ pressed }) => ({ margin: pressed ? 2 : 1 })}>
      {({ pressed }) => <Text>{pressed ? 'down' : 'up'}</Text>}
    </Plain>,
  );
  expect(styleOf('row')).toMatchObject({ padding: 4, margin: 1 });
  press('row');
  expect(styleOf('row')).toMatchObject({ padding: 4, margin: 2 });
  expect(screen.getByText('down')).toBeTruthy();
});

test('keeps what the caller asks for in every state', () => {
  show(<Button testID="button" isDisabled bg="$green500" opacity={1} />);
  // Specificity sorts rules only within one layer. The caller's layer is applied last, so its
  // opacity of 1 replaces the theme's ':disabled' one.
  expect(styleOf('button')).toMatchObject({ backgroundColor: '#3d8c35', opacity: 1 });
  expect(screen.getByTestId('button')).toBeDisabled();
});

test('lets a part overrule the component around it by its own properties only', () => {
  show(
    <Button size="lg">
      <ButtonText testID="plain" />
      <ButtonText testID="own" size="sm" color="$blue500" />
    </Button>,
  );
  expect(styleOf('plain')).toMatchObject({ fontSize: 18, color: '#000000' });
  // The parent asks for "lg", but the caller's own variant is applied again above the parent's
  // rules.
  expect(styleOf('own')).toMatchObject({ fontSize: 14, color: '#4273f9' });
});

test.each(['ios', 'android'] as const)('applies the rules of its platform: %s', os => {
  // Must precede the render, as `specificityOf` reads the platform while the style is resolved.
  jest.replaceProperty(Platform, 'OS', os);
  show(<Button testID="button" $ios-h="$1" $android-h="$2" />);
  expect(styleOf('button').height).toBe(os === 'ios' ? 4 : 8);
  expect(styleOf('button').elevation).toBe(os === 'ios' ? 10 : 2);
  // Stays white on both platforms, since '_dark' never adds any specificity.
  expect(styleOf('button').backgroundColor).toBe('#ffffff');
});

test('lays the style property and native properties over the look', () => {
  const pressed = jest.fn();
  show(
    <Box testID="box" m="$1" style={{ margin: 3 }} accessibilityLabel="Box" onLayout={pressed}>
      <Text>inside</Text>
    </Box>,
  );
  expect(styleOf('box')).toMatchObject({ margin: 3 });
  fireEvent(screen.getByLabelText('Box'), 'layout');
  expect(pressed).toHaveBeenCalledTimes(1);
  expect(screen.getByText('inside')).toBeTruthy();
});
