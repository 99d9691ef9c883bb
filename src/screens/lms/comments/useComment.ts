import { useRef, useState } from 'react';
import { type LmsComment, type LmsPost, tellUser } from '@/core';
import { keyValue } from '@/platform';
import { ApiService } from '@/services';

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
  /** What got no answer, and the post as it was then. */
  const lost = useRef<{ text: string; post: LmsPost } | null>(null);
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
      if (lost.current?.text === text) {
        const present = await refresh();
        if (!present) return false;
        // Sent again it would be there twice, and nobody can delete it.
        if (hasCome(account, text, lost.current.post, present)) return true;
      }
      const answer = await ApiService.lmsAppApi.getAddComment(account, post.Id, text, edited?.Id);
      lost.current = answer || edited ? null : { text, post };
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
