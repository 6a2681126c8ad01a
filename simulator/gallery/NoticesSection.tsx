/*
 * Shows what tells a user how things stand: badges, alerts, spinners and a placeholder for content
 * on its way. One list of actions drives both badges and alerts, so the two can be compared colour
 * by colour.
 */
import { Alert, AlertIcon, AlertText, Badge, BadgeIcon, BadgeText, icons, Loading, Spinner } from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * Taken out of Loading so that they can be written as plain tags.
 */
const { Circle, ContentLoader, Rect } = Loading;

/**
 * An entry added here gives one more badge and three more alerts, one for each variant. With five
 * actions there are fifteen alerts.
 */
const actions = ['error', 'warning', 'success', 'info', 'muted'] as const;

/**
 * The placeholder is drawn in a box of 340 by 72. Its circle reaches from 36 - 28 = 8 to 36 + 28 =
 * 64, which leaves 8 above and below. The bars start at 80, 16 to the right of it, and the longer
 * one takes 60 % of 340, or 204, so it ends at 284.
 */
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
      <Specimens title="Spinner">
        <Specimen name="small">
          <Spinner />
        </Specimen>
        <Specimen name="large">
          <Spinner size="large" />
        </Specimen>
      </Specimens>
      <Specimens title="Loading">
        <Specimen name="the shape of what will come" wide>
          <ContentLoader width={340} height={72} backgroundColor="#eceae3" foregroundColor="#f5f5f0">
            <Circle cx={36} cy={36} r={28} />
            <Rect x={80} y={14} width="60%" height={16} rx={4} ry={4} />
            <Rect x={80} y={42} width="40%" height={12} rx={4} ry={4} />
          </ContentLoader>
        </Specimen>
      </Specimens>
    </>
  );
}
