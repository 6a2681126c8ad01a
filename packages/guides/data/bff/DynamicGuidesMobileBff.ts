/*
 * Picks the service layer by the environment setting: the live one for PROD and QA, the fixtures
 * for every other setting.
 */
import { layerForEnvironment, NativeEnvironementSetting } from '../environment/GetEnvironmentBridge';
import { LiveGuidesMobileBff } from './LiveGuidesMobileBff';
import { MockGuidesMobileBff } from './MockGuidesMobileBff';

export const DynamicGuidesMobileBff = layerForEnvironment(setting =>
  setting === NativeEnvironementSetting.PROD || setting === NativeEnvironementSetting.QA
    ? LiveGuidesMobileBff
    : MockGuidesMobileBff,
);
