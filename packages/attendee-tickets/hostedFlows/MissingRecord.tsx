import { useT } from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { useStepBack } from '../screenFrame/useStepBack';

/** In place of a flow that needs records: a path from the host brings texts alone. */
export function MissingRecord() {
  const t = useT();
  const stepBack = useStepBack();
  return (
    <ThemeProvider>
      <ErrorScreen
        title={t('Something went wrong')}
        navigation={{ goBack: stepBack }}
        showHeader
        centerContent
      />
    </ThemeProvider>
  );
}
