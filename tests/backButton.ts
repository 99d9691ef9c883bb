import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { chromium as executablePath } from '../playwright.config';
import { test as base } from './host';

declare const pressBack: () => Promise<void>;

const extension = fileURLToPath(new URL('back-button', import.meta.url));

/**
 * For walks that press the browser's own Back. It skips entries of the history that a page has added without the user,
 * which neither `history.back()` nor the runner's `goBack` does.
 */
export const test = base.extend<{ pressBack(): Promise<void> }>({
  context: async ({ launchOptions, baseURL, viewport, hasTouch, isMobile, locale, timezoneId }, use) => {
    const context = await chromium.launchPersistentContext('', {
      ...launchOptions,
      executablePath,
      args: [...(launchOptions.args ?? []), `--disable-extensions-except=${extension}`, `--load-extension=${extension}`],
      ignoreDefaultArgs: ['--disable-extensions'],
      ...{ baseURL, viewport, hasTouch, isMobile, locale, timezoneId },
    });
    await use(context);
    await context.close();
  },
  pressBack: async ({ context }, use) => {
    const worker = context.serviceWorkers()[0] ?? (await context.waitForEvent('serviceworker'));
    await use(() => worker.evaluate(() => pressBack()));
  },
});
