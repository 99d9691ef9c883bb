/*
 * Fits the shared list of recent words to this dictionary with its own article, frame, bookmark
 * pictures and delete text, while the tab's props pass through.
 */
import { ImageAssets, Recents as RecentWords, type TabProps, useDictionary } from '@/hosted/dictionary';
import { WordDetail } from '../entry';
import { ListFrame } from './ListFrame';

const bookmarks = { unsaved: ImageAssets.ic_book_mark, saved: ImageAssets.ic_recent_bookmarked };

/** The words that were looked at last. */
export function Recents(props: TabProps) {
  const t = useDictionary().I18n.useTexts();
  return (
    <RecentWords {...props} WordDetail={WordDetail} Frame={ListFrame} marks={bookmarks} deleteText={t('common_text_delete1')} />
  );
}
