/*
 * Puts together the full view of an entry, from its header down to its picture. useEntryView
 * supplies the entry to show and the follow function, which the sections with links share, so a
 * tapped reference, phrase or note takes one path to another word.
 */
import type { Ref } from 'react';
import {
  EntryBody,
  ImageSection,
  MeaningList,
  NoteBoxes,
  UsageNote,
  useEntryView,
  type WordDetailProps,
  type WordDetailRef,
} from '@/hosted/dictionary';
import { CoveringPart, ScreenBoundary } from '@/widgets';
import { DerivativeSection } from './DerivativeSection';
import { EntryHeader } from './EntryHeader';
import styles from './entry.module.css';
import { LabelLine } from './LabelLine';
import { MarkedUpText } from './MarkedUpText';
import { Meaning } from './Meaning';
import { PhraseSection } from './PhraseSection';
import { References } from './References';
import { WordFormList } from './WordFormList';

/** All that the dictionary says about a word. */
export function WordDetail(props: WordDetailProps & { ref?: Ref<WordDetailRef> }) {
  // The step is the key of the covering part, so a new step mounts the whole view afresh and no
  // state inside it, such as the heart's, carries over from the word before.
  const { entry, step, follow } = useEntryView(props);
  // An entry without content still draws its header, and the sections then get undefined data. The
  // shared MeaningList is given the local Meaning and References to draw with.
  const { content = {}, box, image, head_word } = entry;
  return (
    <CoveringPart key={step} role="article" lang="en" className={styles.detail}>
      <ScreenBoundary isPart>
        <EntryHeader data={entry} />
        <EntryBody>
          <LabelLine content={content} />
          <UsageNote en={content.UsageE} vi={content.UsageV} />
          <WordFormList data={content.IrrFormGroup} />
          <WordFormList data={content.Variant} />
          <MarkedUpText data={content.Help} />
          <MeaningList {...{ content, Meaning, References }} onWordRefTapped={follow} />
          <PhraseSection title="Phrasal verbs" data={content.PhrasalVerb} onTappedWord={follow} />
          <PhraseSection title="Idioms" data={content.Idioms} onTappedWord={follow} />
          <DerivativeSection data={content.Derivatives} />
          <NoteBoxes data={box} onTappedWord={follow} />
          {image && <ImageSection data={image} label={head_word} />}
        </EntryBody>
      </ScreenBoundary>
    </CoveringPart>
  );
}
