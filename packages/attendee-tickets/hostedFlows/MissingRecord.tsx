import { ThemeProvider } from 'pellucine';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { useStepBack } from '../screenFrame/useStepBack';

/** In place of a flow that needs records: a path from the host brings texts alone. */
export function MissingRecord() {
  const stepBack = useStepBack();
  return (
    <ThemeProvider>
      <ErrorScreen navigation={{ goBack: stepBack }} showHeader centerContent />
    </ThemeProvider>
  );
}
