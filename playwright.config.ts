import { execSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

const find = (name: string) => execSync(`command -v ${name} || true`).toString().trim();

/** The whole browser, for walks that need its buttons or extensions; the others are happy without its windows. */
export const chromium = process.env.CHROMIUM || find('chromium');
const light = find('chromium-headless-shell') || chromium;

export default defineConfig({
  testDir: 'tests',
  outputDir: 'test-results/walks',
  fullyParallel: false,
  workers: process.env.CI ? 3 : 4,
  // A computer that is busy elsewhere can be too slow for one try; the report names what needed a second.
  retries: 1,
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    launchOptions: {
      executablePath: light,
      // A microphone that beeps, and that every page may use.
      args: [
        '--autoplay-policy=no-user-gesture-required',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    isMobile: true,
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
  },
});
