import { useRef, useState } from 'react';
import { type LmsComment, type LmsPost, tellUser } from '@/core';
import { keyValue } from '@/platform';
import { ApiService } from '@/services';

/**
 * Sends a comment, or the new text of one, and answers whether the server took it. While one is on its way, a second end of
 * the same editing sends nothing.
 */
export function useComment(post: LmsPost['Id'], onSent: () => Promise<void>) {
  const isSending = useRef(false);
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
      const answer = await ApiService.lmsAppApi.getAddComment(account, post, text, edited?.Id);
      if (answer?.code !== 1) return false;
      await onSent();
      return true;
    } finally {
      isSending.current = false;
      setBusy(false);
    }
  };
  return { isBusy, send };
}
