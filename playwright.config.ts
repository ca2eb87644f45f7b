import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';
import { findBrowser } from './scripts/setup.mjs';

process.env['TZ'] = 'Asia/Jakarta'; // the sandbox writes local times

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: availableParallelism() < 6 ? 2 : 4, // more are slower
  retries: 1, // a busy machine is late now and then; a fault fails twice
  expect: { timeout: 10_000 },
  forbidOnly: !!process.env['CI'],
  reporter: 'list',
  use: {
    actionTimeout: 10_000,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    userAgent:
      'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Mobile Safari/537.36',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1'],
    },
    screenshot: 'only-on-failure',
  },
});
