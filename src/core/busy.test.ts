import { expect, it } from 'vitest';
import { busy, isBusy, uncover, whileBusy } from './busy';
import { hostStore } from './store';

const message = () => hostStore.getState().loading.message;

it('covers the screen until the last work has ended, and names the newest', async () => {
  const rest = busy();
  const inner = busy('SyncData');
  expect(message()).toBe('Đang đồng bộ dữ liệu...');
  inner();
  inner();
  expect([isBusy(), message()]).toEqual([true, 'Vui lòng chờ...']);

  await expect(whileBusy(() => Promise.reject(new Error('broken')))).rejects.toThrow('broken');
  expect(isBusy()).toBe(true);
  rest();
  expect(isBusy()).toBe(false);
});

it('leaves nothing over a broken screen, also when its work ends later', () => {
  const rest = busy('Please_wait', 'download');
  uncover();
  expect(isBusy()).toBe(false);
  const other = busy();
  rest();
  expect(isBusy()).toBe(true);
  other();
});
