import { SystemViews } from '../phone/SystemViews';
import '../phone/phone.css';
import './phoneSystem.css';

/** The phone's own dialogs, for what the app asks of it in the gallery. */
export const PhoneSystem = () => (
  <div className="phone-system">
    <SystemViews />
  </div>
);
