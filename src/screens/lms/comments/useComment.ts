import { type LmsComment, type LmsPost, tellUser } from '@/core';
import { keyValue } from '@/platform';
import { ApiService } from '@/services';
import { changeDraft, draftUnder, type Lost, readDraft, useDraft } from './drafts';

/** The comment that has come all the same. */
const findCome = (account: string, { texts, post }: Lost, { PostComments }: LmsPost): LmsComment | undefined =>
  PostComments?.find(
    ({ Id, Content = '', UserComment }) =>
      UserComment?.AccountId === account && texts.includes(Content) && !post.PostComments?.some((known) => known.Id === Id),
  );

/**
 * Sends a comment, or the new text of one, and answers whether the server took it. While one is on its way, no other under the
 * same post is sent. `refresh` reads the post again.
 */
export function useComment(post: LmsPost, refresh: () => Promise<LmsPost | null>) {
  const draft = draftUnder(post);
  const { isSending } = useDraft(draft);

  const send = async (text: string, edited?: LmsComment): Promise<boolean> => {
    const account = keyValue.get('IdAccount');
    if (readDraft(draft).isSending || !account) return false;
    if (!text.trim()) {
      tellUser('commentAllSpace');
      return false;
    }
    changeDraft(draft, { isSending: true });
    try {
      let id = edited?.Id;
      const lost = edited ? null : readDraft(draft).lost;
      if (lost) {
        const present = await refresh();
        if (!present) return false;
        // Sent again it would be there twice, and nobody can delete it. What the pupil has made of it takes its place.
        const come = findCome(account, lost, present);
        if (come?.Content === text) {
          changeDraft(draft, { lost: null });
          return true;
        }
        id = come?.Id;
      }
      const answer = await ApiService.lmsAppApi.getAddComment(account, post.Id, text, id);
      const unanswered = answer ? null : { texts: [...(lost?.texts ?? []), text], post: lost?.post ?? post };
      if (!edited) changeDraft(draft, { lost: unanswered });
      if (answer?.code !== 1) return false;
      await refresh();
      return true;
    } finally {
      changeDraft(draft, { isSending: false });
    }
  };
  return { isBusy: isSending, send };
}
