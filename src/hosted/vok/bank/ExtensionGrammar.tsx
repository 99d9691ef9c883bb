/*
 * Lists grammar topics and opens the one that is pressed. A press shows the loading popup and asks
 * for the topic by its id; the reply then decides between a single page and a list of pages.
 * `GrammarList` only draws and reports presses, so what a press does is up to whoever hands it
 * `onOpen`.
 */
import { BookOpen, ChevronRight } from 'lucide-react';
import { REF_LOADINGPOPUP } from '@/hosted/kit';
import { ScaleButton } from '@/widgets';
import { PartsOrNone } from '../page/TopicCard';
import type { GrammarItem } from '../records';
import { vok } from '../vok';
import styles from './bank.module.css';

interface GrammarLessonReply {
  data?: {
    /** It holds several pages. */
    isChild?: boolean;
    data?: GrammarItem[];
  }[];
}

/**
 * The defaults also cover a call with undefined, which `openGrammar` makes when the reply holds no
 * page: the view then opens with an empty title and content.
 */
export const openGrammarPage = ({ name = '', content = '' }: Partial<GrammarItem> = {}): void =>
  vok.OrvoRootNavigation.push('WebView', { content, title: name });

function openGrammar({ id, name }: GrammarItem): void {
  const { PopupManager, OrvoRootNavigation } = vok;
  PopupManager.showLoading(true, true);
  const receive = (body: unknown) => {
    // Whoever has gone back meanwhile no longer wants it.
    if (!PopupManager.getInstance(REF_LOADINGPOPUP)) return;
    PopupManager.hideLoading();
    // Only the first element of the outer list is read. Where it is missing, `isChild` is
    // undefined and `data` empty.
    const { isChild, data = [] } = (body as GrammarLessonReply).data?.[0] ?? {};
    if (isChild) OrvoRootNavigation.push('SubExtensionGrammar', { list: data, title: name });
    else openGrammarPage(data[0]);
  };
  vok.actions.course.fetchVocabulary(id, receive, () => PopupManager.hideLoading());
}

/** Topics of grammar: each leads to its page, or to a list of pages. */
export const ExtensionGrammar = ({ listGrammar = [] }: { listGrammar?: GrammarItem[] }) => (
  <GrammarList items={listGrammar} onOpen={openGrammar} />
);

/**
 * Used in turn by position: with four colours, the fifth item (index 4) gets the first one again.
 */
const bookColours = ['#2692ff', '#f0a400', '#a93bfe', '#36bffa'];

export const GrammarList = ({ items, onOpen }: { items: GrammarItem[]; onOpen(item: GrammarItem): void }) => (
  <div className={styles.grammar}>
    <PartsOrNone>
      {items.map((item, index) => (
        <ScaleButton key={item.id} className={styles.item} onPress={() => onOpen(item)}>
          <span style={{ background: bookColours[index % bookColours.length] }}>
            <BookOpen />
          </span>
          <b>{item.name}</b>
          <ChevronRight />
        </ScaleButton>
      ))}
    </PartsOrNone>
  </div>
);
