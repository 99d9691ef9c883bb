/*
 * Drives the queue with operations whose answers the tests hold back, so that the order of
 * beginnings and ends can be checked. `done` logs both and is emptied by the tests that compare
 * it. The queue itself belongs to the module and passes from one test to the next, so each test
 * has to answer what it started.
 */
import { expect, test, vi } from 'vitest';
import { afterWork, briefly, changeOwner, queued, whenSent } from './queue';

const done: string[] = [];
/** Operations that answer when the test says so. */
function make(name: string) {
  const answers: ((answer: string) => void)[] = [];
  const run = queued(name, 'empty', async (isOver, value: number) => {
    done.push(`${name} ${value} begins`);
    const answer = await new Promise<string>((resolve) => answers.push(resolve));
    done.push(`${name} ${value} ${isOver() ? 'is dropped' : answer}`);
    return answer;
  });
  // Answers the oldest run still waiting. While none has begun, `expect.fail` throws and `waitFor`
  // tries again.
  return { run, answer: async (text: string) => vi.waitFor(() => (answers.shift() ?? expect.fail())(text)) };
}

test('one after another; what is called again before its turn runs once, at the later place', async () => {
  done.length = 0;
  const [send, fetch] = [make('send'), make('fetch')];
  // The first `send 1` and the first `fetch 1` find a newer call with the same values and take
  // over its result. So three runs serve five calls: send 1, fetch 2, fetch 1.
  const calls = [send.run(1), fetch.run(1), send.run(1), fetch.run(2), fetch.run(1)];
  await send.answer('sent');
  await fetch.answer('two');
  await fetch.answer('one');
  expect(await Promise.all(calls)).toEqual(['sent', 'one', 'sent', 'two', 'one']);
  expect(done).toEqual(['send 1 begins', 'send 1 sent', 'fetch 2 begins', 'fetch 2 two', 'fetch 1 begins', 'fetch 1 one']);
});

test('an owner changes when his work has arrived, or ends a silent operation and those behind it', async () => {
  done.length = 0;
  const send = make('send');
  const change = (name: string) => async () => {
    done.push(name);
    return name;
  };
  const first = send.run(1);
  const signedIn = whenSent().then(() => changeOwner(change('signed in')));
  await send.answer('sent');
  expect([await first, await signedIn]).toEqual(['sent', 'signed in']);

  const [silent, behind] = [send.run(2), send.run(3)];
  // Send 2 must be under way before the owner changes; otherwise it would be skipped like send 3,
  // which never begins.
  await vi.waitFor(() => expect(done).toContain('send 2 begins'));
  const signedOut = changeOwner(change('signed out'));
  // Called before the change is through, yet it already belongs to the new queue and begins after
  // `signed out`.
  const next = send.run(4);
  expect(await signedOut).toBe('signed out');
  // Reaches send 2, whose `isOver` is true by now, although send 4 may be waiting too.
  await send.answer('too late');
  await silent;
  await send.answer('sent');
  expect([await behind, await next]).toEqual(['empty', 'sent']);
  expect(done).toEqual([
    'send 1 begins',
    'send 1 sent',
    'signed in',
    'send 2 begins',
    'signed out',
    'send 4 begins',
    'send 2 is dropped',
    'send 4 sent',
  ]);

  // The caller hears of a failed change, but the new queue must go on.
  const failed = changeOwner(() => Promise.reject(new Error('The device is full.')));
  await expect(failed).rejects.toThrow('full');
  const after = send.run(5);
  await send.answer('sent');
  expect(await after).toBe('sent');
});

test('a screen waits 2 s at most, and hears of the end of what took longer', async () => {
  vi.useFakeTimers();
  let end = () => {};
  const work = () =>
    new Promise<void>((resolve) => {
      end = resolve;
    });
  const whenLate = vi.fn();
  const fast = briefly(work(), whenLate);
  // `end` belongs to the latest `work()`, so each piece of work is ended through it before the
  // next replaces it, or after its own wait.
  end();
  await fast;
  const slow = briefly(work(), whenLate);
  await vi.advanceTimersByTimeAsync(2000);
  await slow;
  expect(whenLate).not.toHaveBeenCalled();
  end();
  await vi.runAllTimersAsync();
  expect(whenLate).toHaveBeenCalledOnce();

  // What counts the pupil's work is shown without the late part, and again with it.
  const send = make('send');
  const late = send.run(1);
  const show = vi.fn(async (_isLate: boolean) => {});
  const shown = afterWork(show);
  // At 1900 ms the screen still waits for send 1; at 2000 ms it shows without it.
  await vi.advanceTimersByTimeAsync(1900);
  expect(show).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  await shown;
  expect(show).toHaveBeenCalledOnce();
  await send.answer('sent');
  await late;
  await vi.runAllTimersAsync();
  expect(show.mock.calls).toEqual([[false], [true]]);
  vi.useRealTimers();
});
