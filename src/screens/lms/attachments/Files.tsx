import type { LmsPostFile } from '@/core';

/** The attachments of a post, as wide as the place that they are given. All are shown as the first one's kind asks. */
export function Files(_: { files: readonly LmsPostFile[] }) {
  return null;
}
