import {
  Alert,
  AlertIcon,
  AlertText,
  Badge,
  BadgeIcon,
  BadgeText,
  icons,
  Spinner,
  Toast,
  ToastDescription,
  ToastTitle,
} from 'pellucine';
import { Specimen, Specimens } from './Specimens';

const actions = ['error', 'warning', 'success', 'info', 'muted'] as const;
const toastActions = ['error', 'warning', 'success', 'info', 'attention'] as const;

export function NoticesSection() {
  return (
    <>
      <Specimens title="Badge">
        {actions.map(action => (
          <Specimen key={action} name={action}>
            <Badge action={action}>
              <BadgeIcon as={icons.custom.SymbolAlertCircle} />
              <BadgeText>Sales end soon</BadgeText>
            </Badge>
          </Specimen>
        ))}
        {(['sm', 'md', 'lg'] as const).map(size => (
          <Specimen key={size} name={`outline ${size}`}>
            <Badge size={size} variant="outline">
              <BadgeIcon as={icons.custom.SymbolAlertCircle} />
              <BadgeText>Sales end soon</BadgeText>
            </Badge>
          </Specimen>
        ))}
      </Specimens>
      {(['solid', 'outline', 'accent'] as const).map(variant => (
        <Specimens key={variant} title={`Alert, ${variant}`}>
          {actions.map(action => (
            <Specimen key={action} name={action} wide>
              <Alert action={action} variant={variant}>
                <AlertIcon as={icons.custom.SymbolAlertCircle} size="sm" />
                <AlertText size="sm">You are offline. Your tickets still work.</AlertText>
              </Alert>
            </Specimen>
          ))}
        </Specimens>
      ))}
      {(['solid', 'outline', 'accent'] as const).map(variant => (
        <Specimens key={variant} title={`Toast, ${variant}`}>
          {toastActions.map(action => (
            <Specimen key={action} name={action} wide>
              <Toast action={action} variant={variant} flexDirection="column">
                <ToastTitle>Saved</ToastTitle>
                <ToastDescription>You find it among your saved events.</ToastDescription>
              </Toast>
            </Specimen>
          ))}
        </Specimens>
      ))}
      <Specimens title="Spinner">
        <Specimen name="small">
          <Spinner />
        </Specimen>
        <Specimen name="large">
          <Spinner size="large" />
        </Specimen>
      </Specimens>
    </>
  );
}
