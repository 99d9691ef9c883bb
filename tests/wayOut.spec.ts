import { expect, test } from './host';
import { openApp } from './steps';

const silence = { delay: 60_000 };

test('where servers are silent or in trouble an arrow leads out, also on a phone without Back', async ({ page, host }) => {
  const arrow = page.getByRole('button', { name: 'Quay lại' });
  const open = page.getByRole('button', { name: 'Xem ngay' });
  for (const { app, rule, shown } of [
    { app: 518, rule: { path: 'external/', status: 500 }, shown: page.getByRole('button', { name: 'Try again' }) },
    { app: 620, rule: { path: 'external/', ...silence }, shown: page.getByRole('img', { name: 'Pelorin' }) },
    { app: 492, rule: { path: 'DUZ.zip', ...silence }, shown: page.getByRole('status') },
    { app: 107, rule: { path: 'allbytheme', ...silence }, shown: page.getByRole('status') },
  ]) {
    await host.tell('rules', [rule]);
    await openApp(page, app);
    await expect(shown).toBeVisible();
    // What covers the arrow of a screen has one of its own after a while.
    await expect(async () => {
      // On a slow computer a tap may work and still count as late: a second one would leave the app's page, too.
      if (await shown.isVisible()) await arrow.last().tap({ timeout: 2000 });
      await expect(shown).toBeHidden({ timeout: 2000 });
    }).toPass();
    await open.tap({ trial: true });
  }
});
