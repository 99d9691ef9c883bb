/*
 * Draws the article of one opened record. useEntryView turns the props into the record, a step and
 * a follow callback, and the presence of a category key decides between a lone phrase and a full
 * entry. Sections with words to tap all get that same follow, so a tap in the text, a phrase or a
 * note comes back to the one hook.
 */
import type { Ref } from 'react';
import {
  EntryBody,
  type EntryContent,
  type Follow,
  type FormItem,
  ImageSection,
  Line,
  MeaningList,
  NoteBoxes,
  type PhraseItem,
  parseContent,
  type SearchRecord,
  UsageNote,
  useDictionary,
  useEntryView,
  type WordDetailProps,
  type WordDetailRef,
  type WordEntryModel,
} from '@/hosted/dictionary';
import { CoveringPart, Parts, ScreenBoundary } from '@/widgets';
import { DerivativeSection } from './DerivativeSection';
import { EntryHeader } from './EntryHeader';
import styles from './entry.module.css';
import { drawForms } from './forms';
import { MarkedUpText, OriginSection } from './MarkedUpText';
import { Meaning } from './Meaning';
import { PhraseSection } from './PhraseSection';
import { References } from './References';
import { labelsOfEntry } from './senses';

/**
 * The ref is an ordinary prop here and goes on to useEntryView with the others.
 */
type Props = WordDetailProps<WordEntryModel | SearchRecord> & { ref?: Ref<WordDetailRef> };

/** All that the dictionary says about a word; of an idiom or phrasal verb that was searched, only this one. */
export function WordDetail(props: Props) {
  const { entry, step, follow } = useEntryView(props);
  // A changed step is a changed key, so React mounts the whole article afresh and no state within
  // it carries over from the record before.
  return (
    <CoveringPart key={step} role="article" lang="en" className={styles.detail}>
      <ScreenBoundary isPart>
        {'category' in entry ? (
          <FoundPhrase record={entry} follow={follow} />
        ) : (
          <Entry entry={entry} follow={follow} notLeftHeadWord={props.notLeftHeadWord} />
        )}
      </ScreenBoundary>
    </CoveringPart>
  );
}

/**
 * Whatever is not IDIOM gets the title of phrasal verbs, so an example must not come here;
 * SearchWord opens those rows another way.
 */
function FoundPhrase({ record: { category, content }, follow }: { record: SearchRecord; follow: Follow }) {
  // A search record has its content still to be parsed. If that gives nothing, the empty value
  // itself goes on as data, not a list with a hole in it.
  const phrase = parseContent<PhraseItem>(content);
  return (
    <div className={styles.found}>
      <EntryBody>
        <PhraseSection
          title={category === 'IDIOM' ? 'Idioms' : 'Phrasal verbs'}
          data={phrase && [phrase]}
          onTappedWord={follow}
        />
      </EntryBody>
    </div>
  );
}

const Labels = ({ content }: { content: EntryContent }) => <Line className={styles.part} pieces={labelsOfEntry(content)} />;

const Forms = ({ list }: { list?: FormItem[] }) => <Line className={styles.part} pieces={drawForms(list)} />;

interface EntryProps extends Pick<Props, 'notLeftHeadWord'> {
  entry: WordEntryModel;
  follow: Follow;
}

/** A shorter one is no picture. */
const shortestPicture = 9;

function Entry({ entry, follow, notLeftHeadWord }: EntryProps) {
  const t = useDictionary().I18n.useTexts();
  // Without content the text sections get undefined, while header, notes and picture still draw
  // from the entry. An image of length 8 is left out, one of 9 is drawn.
  const { content = {}, box, image, head_word } = entry;
  return (
    <>
      <EntryHeader data={entry} notLeftHeadWord={notLeftHeadWord} />
      <EntryBody>
        <div className={styles.text}>
          <Parts>
            <Labels content={content} />
            <UsageNote en={content.UsageE} vi={content.UsageV} />
            <Forms list={content.IrrFormGroup} />
            <Forms list={content.Variant} />
            <MeaningList {...{ content, Meaning, References }} onWordRefTapped={follow} />
          </Parts>
        </div>
        <MarkedUpText title={t('help')} data={content.Help} />
        <OriginSection title={t('origin')} data={content.Origin} />
        <PhraseSection title="Idioms" data={content.Idioms} onTappedWord={follow} />
        <PhraseSection title="Phrasal verbs" data={content.PhrasalVerb} onTappedWord={follow} />
        <DerivativeSection data={content.Derivatives} onTappedWord={follow} />
        <NoteBoxes data={box} onTappedWord={follow} />
        {image && image.length >= shortestPicture && <ImageSection data={image} label={head_word} />}
      </EntryBody>
    </>
  );
}
