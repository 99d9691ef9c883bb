/*
 * Turns an app's record into a row of small boxes that can be dragged sideways. Names are
 * translated one by one and stacked as lines; of the subjects only the first three are shown, of
 * the grades all.
 */
import { type ReactNode, useRef } from 'react';
import { type DataApp, translateName, UIStrings, useLanguage } from '@/core';
import { ColorIcon, type ColorIconName } from '@/img';
import { gradeLabel } from '@/screens/store';
import { useRowDrag } from '@/widgets';
import styles from './Facts.module.css';
import { SupportMemory } from './supportMemory';

/** Votes, readers, size, subjects and grades, each in a box of its own. */
export function Facts({ app }: { app: DataApp }) {
  const language = useLanguage();
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  const { number, unit } = SupportMemory(app.Memory);
  // An empty list counts like a missing one: both give the single reader 'All', which is
  // translated like the others.
  const readers = app.Support?.length ? app.Support : ['All'];

  return (
    <div ref={row} className={styles.row}>
      <Fact icon="rating">
        <strong>{app.TotalVote ?? 0}</strong> {UIStrings.Reviews[language]}
      </Fact>
      <Fact icon="student">{lines(readers.map((name) => translateName(name, language)))}</Fact>
      <Fact icon="download">
        <strong>{number}</strong> {unit}
      </Fact>
      <Fact icon="book">{lines((app.Subjects ?? []).slice(0, 3).map(({ Name }) => translateName(Name, language)))}</Fact>
      <Fact icon="classroom">
        <span className={styles.grades}>{lines((app.Grades ?? []).map(({ Name }) => gradeLabel(Name, language)))}</span>
      </Fact>
    </div>
  );
}

/**
 * The text itself is the key, so the names within one list have to differ. An empty list leaves
 * the box with its icon alone.
 */
const lines = (names: string[]) => names.map((name) => <span key={name}>{name}</span>);

function Fact({ icon, children }: { icon: ColorIconName; children: ReactNode }) {
  return (
    <div className={styles.fact}>
      <ColorIcon name={icon} />
      <p>{children}</p>
    </div>
  );
}
