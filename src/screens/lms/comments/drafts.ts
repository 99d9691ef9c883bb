import type { LmsPost } from '@/core';

/** What got no answer: each text that was tried, and the post as it was before. */
export interface Lost {
  texts: string[];
  post: LmsPost;
}

/** A comment that is being written. */
interface Draft {
  text: string;
  lost: Lost | null;
}

const drafts = new Map<LmsPost['Id'], Draft>();

/** What the pupil writes under a post. It outlives the post's place in the list, which a search or a fresh list takes. */
export function draftFor(post: LmsPost['Id']): Draft {
  const draft = drafts.get(post) ?? { text: '', lost: null };
  drafts.set(post, draft);
  return draft;
}

/** With the class. */
export const forgetDrafts = (): void => drafts.clear();
