import { useSyncExternalStore } from 'react';
import type { LmsPost } from '@/core';

type PostId = LmsPost['Id'];

/** What got no answer: each text that was tried, and the post as it was before. */
export interface Lost {
  texts: string[];
  post: LmsPost;
}

/** What the pupil writes under a post. It outlives the post's place in the list, which a search or a fresh list takes. */
interface Draft {
  text: string;
  /** This or the new text of another comment is on its way to the server. */
  isSending: boolean;
  lost: Lost | null;
}

const none: Draft = { text: '', isSending: false, lost: null };
const drafts = new Map<PostId, Draft>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const readDraft = (post: PostId): Draft => drafts.get(post) ?? none;
export const useDraft = (post: PostId): Draft => useSyncExternalStore(subscribe, () => readDraft(post));

export function changeDraft(post: PostId, change: Partial<Draft>): void {
  drafts.set(post, { ...readDraft(post), ...change });
  for (const tell of listeners) tell();
}

/** With the class. */
export const forgetDrafts = (): void => drafts.clear();
