import { isNative } from './platform';

export function leaveApp(): void {
  if (isNative) void import('@capacitor/app').then(({ App }) => App.exitApp());
  else history.go(-1 - Number(history.state)); // back past all entries that the app made
}
