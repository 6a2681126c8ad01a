/*
 * Supplies tasks with the web and link hosts for the environment that the host app reports. PROD
 * and QA differ in web host but share one link host. DynamicEnvironment picks a layer when it is
 * built, so importing it asks nothing.
 */
import { settings } from 'attendee-common/settings';
import * as Context from 'effect/Context';
import * as Layer from 'effect/Layer';
import { layerForEnvironment, NativeEnvironementSetting } from './GetEnvironmentBridge';

interface Environment {
  isLocalDev: boolean;
  /** The origin of the web site, which also serves the guides service. */
  qvHost: string;
  /** The origin of links that open the app. */
  sharingHostName: string;
}

export class GetEnvironment extends Context.Service<GetEnvironment, Environment>()('Environment') {}

export const ProdEnvironment = Layer.succeed(GetEnvironment, {
  isLocalDev: false,
  qvHost: settings.webHosts.prod,
  sharingHostName: settings.appLinkHost,
});

export const QAEnvironment = Layer.succeed(GetEnvironment, {
  isLocalDev: false,
  qvHost: settings.webHosts.qa,
  sharingHostName: settings.appLinkHost,
});

export const MockEnvironment = Layer.succeed(GetEnvironment, {
  isLocalDev: true,
  qvHost: '__MOCK_qvHost__',
  sharingHostName: '__MOCK_sharingHostName__',
});

export const DynamicEnvironment = layerForEnvironment(setting => {
  if (setting === NativeEnvironementSetting.PROD) return ProdEnvironment;
  // STAGE and DEV get MockEnvironment too, as does a name that the bridge doesn't know, because
  // that is read as MOCK.
  return setting === NativeEnvironementSetting.QA ? QAEnvironment : MockEnvironment;
});
