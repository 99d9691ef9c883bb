/*
 * Draws a single sense of a word: number, heading, labels and definition, then its note, examples
 * and cross references. The texts at the top come from the helpers in senses, and the rest is
 * added only where the sense has it.
 */
import { BulletText, Examples, type MeaningProps, number, SenseBlock, UsageNote } from '@/hosted/dictionary';
import { exampleRuns, registersOf } from './looks';
import { References } from './References';
import { definitionOf, headingOf, labelsOfSense } from './senses';

/**
 * The flag isGrouped has to reach the labels, the definition and the usage note alike, as each
 * depends on it. A StrV of nothing but spaces draws no bullet.
 */
export const Meaning = ({ sense, heading, isGrouped, onWordRefTapped }: MeaningProps) => (
  <SenseBlock
    number={number(sense)}
    heading={headingOf(heading)}
    labels={labelsOfSense(sense, isGrouped)}
    definition={definitionOf(sense, isGrouped, onWordRefTapped)}
  >
    {sense.StrV?.trim() && <BulletText text={sense.StrV} />}
    {isGrouped && <UsageNote en={sense.UsageE} vi={sense.UsageV} />}
    <Examples list={sense.Examples} rules={exampleRuns} labels={registersOf} />
    <References list={sense.CrossRefs} onTappedWord={onWordRefTapped} />
  </SenseBlock>
);
