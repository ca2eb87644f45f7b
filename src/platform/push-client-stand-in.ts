import type { PushData, PushListener } from './push-client';

interface SandboxPush {
  opened: boolean;
  additionalData: PushData;
}

export function listenToSandbox(listener: PushListener): void {
  new EventSource('/sandbox/controls/pushes').addEventListener('message', ({ data }: MessageEvent<string>) => {
    const { opened, additionalData } = JSON.parse(data) as SandboxPush;
    listener(!opened, additionalData);
  });
}
