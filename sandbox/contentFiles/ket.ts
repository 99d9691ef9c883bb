/*
 * Turns one exam part into a page and its recordings, all registered through the same helper. The
 * skill decides the kind of sheet, with speaking as the case for whatever is neither reading nor
 * listening, and the turn decides which sheet of that kind.
 */
import type { PageItem } from '../data/books/kit.ts';
import { dialogues } from '../data/ket/listening.ts';
import { texts } from '../data/ket/reading.ts';
import { topics } from '../data/ket/speaking.ts';
import { type AddFile, html, kept } from '../files.ts';
import { listeningPage, readingPage, speakingPage } from '../media/ketPages.ts';

/** A part of an exam: its page, and beside it the recordings that it plays. */
export function addExamPart(add: AddFile, folder: string, name: string, { skill, turn }: NonNullable<PageItem['exam']>): void {
  // The remainder wraps round: with three sheets, turn 4 gives index 1. The list must not be
  // empty.
  const pick = <Sheet>(sheets: Sheet[]) => sheets[turn % sheets.length] as Sheet;
  const addPage = (make: () => string, ...recordings: string[]) => {
    add(`${folder}/index.html`, () => html(make()));
    for (const file of recordings) add(`${folder}/${file}`, () => kept(`ket/${file}`));
  };
  if (skill === 'reading') {
    addPage(() => readingPage(name, pick(texts)));
  } else if (skill === 'listening') {
    const dialogue = pick(dialogues);
    const file = `${dialogue.name}.mp3`;
    addPage(() => listeningPage(name, dialogue, file), file);
  } else {
    const topic = pick(topics);
    // Numbers start at 1, in the order of the questions.
    const files = topic.questions.map((_, index) => `${topic.name}-${index + 1}.mp3`);
    addPage(() => speakingPage(name, topic, files), ...files);
  }
}
