import { useRef, useState } from 'react';
import { type LmsComment, type LmsPost, tellUser } from '@/core';
import { keyValue } from '@/platform';
import { ApiService } from '@/services';
import { draftFor } from './drafts';

/** The account has written this since the post was as in `before`. */
const hasCome = (account: string, text: string, before: LmsPost, { PostComments }: LmsPost): boolean =>
  (PostComments ?? []).some(
    ({ Id, Content, UserComment }) =>
      UserComment?.AccountId === account && Content === text && !before.PostComments?.some((known) => known.Id === Id),
  );

/**
 * Sends a comment, or the new text of one, and answers whether the server took it. While one is on its way, a second end of
 * the same editing sends nothing. `refresh` reads the post again.
 */
export function useComment(post: LmsPost, refresh: () => Promise<LmsPost | null>) {
  const isSending = useRef(false);
  const draft = draftFor(post.Id);
  const [isBusy, setBusy] = useState(false);

  const send = async (text: string, edited?: LmsComment): Promise<boolean> => {
    const account = keyValue.get('IdAccount');
    if (isSending.current || !account) return false;
    if (!text.trim()) {
      tellUser('commentAllSpace');
      return false;
    }
    isSending.current = true;
    setBusy(true);
    try {
      if (!edited && draft.lost?.text === text) {
        const present = await refresh();
        if (!present) return false;
        const { post: before } = draft.lost;
        draft.lost = null;
        // Sent again it would be there twice, and nobody can delete it.
        if (hasCome(account, text, before, present)) return true;
      }
      const answer = await ApiService.lmsAppApi.getAddComment(account, post.Id, text, edited?.Id);
      if (!edited) draft.lost = answer ? null : { text, post };
      if (answer?.code !== 1) return false;
      await refresh();
      return true;
    } finally {
      isSending.current = false;
      setBusy(false);
    }
  };
  return { isBusy, send };
}
