import { ThemeProvider } from 'pellucine';
import { useStepBack } from '../orderDetails/useStepBack';
import { ErrorScreen } from '../screenFrame/ErrorScreen';

/** In place of a flow that needs records: a path from the host brings texts alone. */
export function MissingRecord() {
  const stepBack = useStepBack();
  return (
    <ThemeProvider>
      <ErrorScreen navigation={{ goBack: stepBack }} showHeader centerContent />
    </ThemeProvider>
  );
}
