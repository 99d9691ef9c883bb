import type { LmsReactionKind } from '@/core';
import { ApiService } from '@/services';

let known: LmsReactionKind[] | null = null;

/** The kinds that the server offers, fetched once. After a refusal or without an answer it is asked again. */
export async function getDataEmotion(): Promise<LmsReactionKind[]> {
  if (known) return known;
  const answer = await ApiService.lmsAppApi.getReactions();
  if (answer?.code === 1) known = answer.data;
  return known ?? [];
}
