import type { LmsPost } from '@/core';

/** A comment that is being written. */
interface Draft {
  text: string;
  /** What got no answer, and the post as it was then. */
  lost: { text: string; post: LmsPost } | null;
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
