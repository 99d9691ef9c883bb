import { hostActions } from '@/core';
import { keyValue } from '@/platform';
import { ApiService } from '@/services';

/** Reads the class as it is now. Without an answer the record stays that is there. */
export async function readClass(course: number | undefined, isOld: () => boolean): Promise<void> {
  const account = keyValue.get('IdAccount');
  if (!account || !course) return;
  const answer = await ApiService.lmsAppApi.getClassInfo(account, course);
  if (answer?.code === 1 && !isOld()) hostActions.updateLmsAppclassInfo(answer.data);
}
