/*
 * Names the app, version and channel used for live updates.
 */
import { version } from '../../package.json';
import { settings } from './settings';

export const DeployConfig = {
  appId: settings.liveUpdateAppId,
  appVersion: version,
  channel: 'Production',
} as const;
