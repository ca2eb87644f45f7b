import { settings } from './settings';

export const DeployConfig = {
  appId: settings.liveUpdateAppId,
  appVersion: '5.0.13',
  channel: 'Production',
} as const;
