/*
 * Walks through the test catalogue of Game, one list for each level. The kinds come from the app's
 * store, which is asked for them on mounting; every further level is fetched by the id of the
 * pressed button and kept in the component's state.
 */
import { useEffect, useState } from 'react';
import { apps } from '../apps';

export const title = 'Tests of a course';
export const only = 'Game';

const { Game } = apps;
const { practiceTest } = Game.actions;

interface Entry {
  id: number;
  name: string;
}

/** The web client tells of a failure. */
const into = (keep: (entries: Entry[]) => void) => (isDone: boolean, reply?: unknown) => {
  // On a failure the list keeps what it had.
  if (isDone) keep(reply as Entry[]);
};

/**
 * Entries that are still null draw nothing, and without onChoose the buttons are disabled, as in
 * the last list.
 */
const List = ({ entries, onChoose }: { entries: Entry[] | null; onChoose?(id: number): void }) =>
  entries?.map(({ id, name }) => (
    <button key={name} type="button" disabled={!onChoose} onClick={() => onChoose?.(id)}>
      {name}
    </button>
  ));

/** Each list leads to the next: kinds of tests, grades, tests, and the parts of one. */
export function Part() {
  const kinds = Game.use((state) => state.practiceTest.practiceTestList) as Entry[] | null;
  const [grades, setGrades] = useState<Entry[]>([]);
  const [tests, setTests] = useState<Entry[]>([]);
  const [parts, setParts] = useState<Entry[]>([]);
  useEffect(() => void practiceTest.getData(), []);
  return (
    <>
      <List entries={kinds} onChoose={(id) => practiceTest.getGradeList(id, into(setGrades))} />
      <List entries={grades} onChoose={(id) => practiceTest.getUnitTest(id, into(setTests))} />
      <List entries={tests} onChoose={(id) => practiceTest.getUnitTestDetail(id, into(setParts))} />
      <List entries={parts} />
    </>
  );
}
