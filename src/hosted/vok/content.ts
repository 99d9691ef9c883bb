/*
 * Turns the course's actions into requests and hands the outcome to the callbacks that each action
 * carries. Plain reads share one listener, set up from a table of actions and paths. Progress and
 * points go through the delivery instead, which can keep work that the server did not take, and a
 * search is posted directly.
 */
import { ApiPaths, type CourseApp, type Delivery, withId } from '@/hosted/course';
import { course, type Receive, type Refuse } from './actions';
import type { LessonWork } from './delivery';

const { actions } = course;
const paths = ApiPaths.vok;

/** What is read, each with its path. */
const reads = [
  [actions.fetchVOKTopic, paths.vok_topic],
  [actions.fetchExtension, paths.vok_extension],
  [actions.fetchAllWord, paths.vok_allword],
  [actions.fetchVocabulary, paths.vok_vocabulary],
  [actions.fetchDetail, paths.vok_detail],
  [actions.fetchVideoActivity, paths.vok_video_activity],
  [actions.fetchVideoActivityList, paths.vok_video_activity_list],
] as const;

/**
 * The shape that the reading actions have in common, which lets one listener serve them all. Both
 * callbacks may be missing.
 */
type Asked = { type: string; id?: number | string; successCallback?: Receive; errorHandler?: Refuse };

/** Whole percents, begun ones included. */
export const percentOfProgress = (progress: number): number => Math.ceil(100 * progress);

/** The word as the server looks it up: without signs, and without letters that English lacks. */
export const plainWord = (word: string): string => word.replace(/[^\w\s]/g, '');

/** Asks the course's server for what screens want, and tells it what a pupil has done. */
export function watchContent({ HttpRequest, listen }: CourseApp, { deliver }: Delivery<LessonWork>): void {
  for (const [creator, path] of reads) {
    listen(creator as { type: string; match(action: unknown): action is Asked }, async (asked, { wait }) => {
      // Only an undefined id leaves the path bare; an id of 0 is still put into it.
      await answer(asked, wait(HttpRequest.GET(asked.id === undefined ? path : withId(path, asked.id), false)));
    });
  }

  listen(actions.updateProgress, async ({ progress, id, successCallback, errorHandler }, { wait }) => {
    // A progress of 0.3 goes out as 30. Work that is merely kept for later also ends in
    // errorHandler, which hears no reason here.
    const outcome = await wait(deliver({ progressPercent: percentOfProgress(progress), videoActivityId: id }));
    if (outcome.kind === 'taken') successCallback?.(outcome.body);
    else errorHandler?.();
  });

  listen(actions.submit, async ({ totalPoint, videoActivityId, successCallback, errorHandler }, { wait }) => {
    const outcome = await wait(deliver({ totalPoint, videoActivityId }));
    // Anything but 'taken' is passed on whole, so that the screen can tell kept work from refused
    // work.
    if (outcome.kind !== 'taken') errorHandler?.(outcome);
    else if (outcome.body) successCallback?.(outcome.body);
    // The pupil waits for a report.
    else errorHandler?.({ kind: 'refused' });
  });

  listen(actions.searchWord, async ({ word, successCallback, errorHandler }, { wait }) => {
    // A failed request becomes null, so it takes the same way as an empty reply: to errorHandler.
    const found = await wait(
      HttpRequest.POST(paths.search_word, { word: plainWord(word) }, true, false, false).catch(() => null),
    );
    // Unlike the reads, which pass on the whole body, a search hands over just its data.
    if (found) successCallback?.((found as { data?: unknown }).data);
    else errorHandler?.();
  });
}

async function answer({ successCallback, errorHandler }: Omit<Asked, 'type'>, asked: Promise<unknown>): Promise<void> {
  let body: unknown;
  try {
    body = await asked;
  } catch (error) {
    return errorHandler?.((error as Error).message);
  }
  // Stands outside the try, so that an error thrown by the callback is not reported as a failed
  // request.
  successCallback?.(body);
}
