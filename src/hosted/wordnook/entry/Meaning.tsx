/*
 * Draws one sense of a word: its definition, other forms, Vietnamese meaning, usage note, examples
 * and references, in that order. Taps on a reference go to onWordRefTapped.
 */
import {
  BulletText,
  Examples,
  labelsOf,
  looks,
  type MeaningProps,
  number,
  present,
  SenseBlock,
  UsageNote,
} from '@/hosted/dictionary';
import { References } from './References';
import { WordFormList } from './WordFormList';

export function Meaning({ sense, isGrouped, onWordRefTapped }: MeaningProps) {
  // The collocates come before the English text in their own brackets, as in "[x] (y) text"; a
  // missing part leaves no empty brackets.
  const definition = present([
    sense.ComplementCollocate && [`[${sense.ComplementCollocate}] `, looks.grammar],
    sense.DefinitionCollocateE && [`(${sense.DefinitionCollocateE}) `, looks.grammar],
    sense.StrE && [sense.StrE, looks.english],
  ]);
  return (
    <SenseBlock number={number(sense)} labels={labelsOf(sense, isGrouped ? ',' : ', ')} definition={definition}>
      <WordFormList data={sense.Variants} />
      {sense.StrV && <BulletText text={sense.StrV} />}
      {isGrouped && <UsageNote en={sense.UsageE} vi={sense.UsageV} />}
      <Examples list={sense.Examples} />
      <References list={sense.CrossRefs} onTappedWord={onWordRefTapped} />
    </SenseBlock>
  );
}
