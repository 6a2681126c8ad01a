/*
 * Shows toasts in two ways: drawn in place, for each pairing of three variants with five actions,
 * and raised through `useToast` by buttons. The buttons appear twice, once under the surrounding
 * provider and once inside a nested `ThemeProvider`, to compare where their toasts go.
 */
import {
  Button,
  ButtonText,
  ThemeProvider,
  Toast,
  ToastDescription,
  ToastTitle,
  useToast,
  VStack,
} from 'pellucine';
import { Specimen, Specimens } from './Specimens';

const actions = ['error', 'warning', 'success', 'info', 'attention'] as const;

export function ToastsSection() {
  return (
    <>
      {(['solid', 'outline', 'accent'] as const).map(variant => (
        <Specimens key={variant} title={`Toast, ${variant}`}>
          {actions.map(action => (
            <Specimen key={action} name={action}>
              <Toast action={action} variant={variant}>
                <VStack>
                  <ToastTitle>Saved</ToastTitle>
                  <ToastDescription>You find the event in your list.</ToastDescription>
                </VStack>
              </Toast>
            </Specimen>
          ))}
        </Specimens>
      ))}
      <Specimens title="Shown for a while">
        <Buttons />
      </Specimens>
      <Specimens title="In a provider of its own">
        <div className="subtree">
          <ThemeProvider>
            <Buttons />
          </ThemeProvider>
        </div>
      </Specimens>
    </>
  );
}

function Buttons() {
  // The hook reads the context around this component, which is why the buttons are a component of
  // their own and can be placed inside another provider.
  const toast = useToast();
  const say = (title: string, placement: 'top' | 'bottom' = 'bottom') =>
    toast.show({
      placement,
      // The id given to the render function keeps the native ids apart: id 3 gives `toast-3`.
      render: ({ id }) => (
        <Toast nativeID={`toast-${id}`}>
          <ToastTitle>{title}</ToastTitle>
        </Toast>
      ),
    });
  const buttons = {
    'Add a toast': () => say('One more'),
    'Replace all toasts': () => {
      // Closing comes first; in the other order the new toast would be among those told to close.
      toast.closeAll();
      say('The only one');
    },
    'Toast at the top': () => say('Up here', 'top'),
    'Close all toasts': toast.closeAll,
  };
  return Object.entries(buttons).map(([name, onPress]) => (
    <Button key={name} size="sm" variant="outline" borderColor="$lightBorderStrong" onPress={onPress}>
      <ButtonText>{name}</ButtonText>
    </Button>
  ));
}
