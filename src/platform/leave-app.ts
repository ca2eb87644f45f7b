import { isNative } from './platform';

export function leaveApp(): void {
  if (isNative) void import('@capacitor/app').then(({ App }) => App.exitApp());
  else history.go(-2);
}
