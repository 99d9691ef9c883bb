import { useSyncExternalStore } from 'react';
import type { LmsPost } from '@/core';
import { keyValue } from '@/platform';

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
const drafts = new Map<string, Draft>();
const listeners = new Set<() => void>();

/** Names what the present user writes under a post: an answer that comes after he has signed out changes nobody else's. */
export const draftUnder = (post: LmsPost): string => `${keyValue.get('IdAccount')} ${post.Id}`;

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const readDraft = (name: string): Draft => drafts.get(name) ?? none;
export const useDraft = (name: string): Draft => useSyncExternalStore(subscribe, () => readDraft(name));

export function changeDraft(name: string, change: Partial<Draft>): void {
  drafts.set(name, { ...readDraft(name), ...change });
  for (const tell of listeners) tell();
}

/** With the class. What is on its way stays: whoever comes back would write it again, and have it there twice. */
export function forgetDrafts(): void {
  for (const [name, { isSending }] of drafts) if (!isSending) drafts.delete(name);
}
