/*
 * Moves through three levels on one screen: the list of tests, the skills and parts of a chosen
 * test, and the page of a chosen part. The level follows from two states: a part shows its page, a
 * test without a part shows its skills, and neither shows the list. Back clears the innermost of
 * these and leaves the screen when both are empty. A part opens only after an online check, and
 * moving elsewhere drops an opening that is still under way.
 */
import { ArrowLeft, BookOpen, ChevronRight, ClipboardCheck, Headphones, Mic, PenLine } from 'lucide-react';
import { useRef, useState } from 'react';
import { type BookTheme, NavigationService, type ScreenProps, type SlideRecord, UIStrings, useLanguage } from '@/core';
import { useBackHandler, useSettling } from '@/platform';
import { useRuns } from '@/services';
import { UpdateReduxProcessApp } from '@/viewers/scores';
import { useOpened } from '../useOpened';
import styles from './KetPracticeSc.module.css';
import { Shelves } from './Shelves';
import { WebPlayer } from './WebPlayer';

/** Listening, reading and writing, speaking. */
const skillIcons = [Headphones, PenLine, Mic];

/** What is still being written has no folder yet. */
const finished = <Entry extends { FolderName: string | null }>(entries: readonly Entry[] = []) =>
  entries.filter(({ FolderName }) => FolderName !== null);

/** Practice tests: all tests, the skills and parts of one, and a part's page. Back leads one level up. */
export function KetPracticeSc({ route: { params } }: ScreenProps<'KetPracticeSc'>) {
  const { IdBook, dataApp, listTheme } = params;
  const language = useLanguage();
  const [test, setTest] = useState<BookTheme | null>(null);
  // The index of the chosen skill among the finished ones, not an id.
  const [focus, setFocus] = useState(0);
  const [part, setPart] = useState<SlideRecord | null>(null);
  const openings = useRuns();
  /** The part that Back has just led out of: its button has the focus again. */
  const left = useRef<SlideRecord>(null);
  useOpened(IdBook, dataApp);
  useSettling(part ?? test);

  const back = () => {
    // Comes first, since a part may still be waiting for its online check while the user already
    // goes back.
    openings.drop();
    if (part) {
      // Must be set before the part is cleared: the part's button is mounted by the render that
      // follows and looks for it then.
      left.current = part;
      setPart(null);
    } else if (test) setTest(null);
    else NavigationService.pop();
  };
  useBackHandler(() => {
    back();
    return true;
  });

  const open = async (chosen: SlideRecord) => {
    // A part without an address does nothing when pressed, and the online check isn't even begun
    // for it.
    if (!chosen.PathData || !(await openings.beginOnline())) return;
    setPart(chosen);
    void UpdateReduxProcessApp(IdBook, 'home');
  };

  // Stands after all hooks, because React needs the same hooks in each render. The test and the
  // skill stay in state meanwhile, so Back returns to the same parts.
  if (part?.PathData) {
    const { IdTheme, IdLesson, Id: IdActivity } = part;
    const drawing = { isMEVSlide: true, dataMEV: { IdBook, IdTheme, IdLesson, IdActivity } };
    return <WebPlayer address={part.PathData} name={part.Name} drawing={drawing} onBack={back} />;
  }

  // Without a test this is an empty list, thanks to the default value in finished.
  const skills = finished(test?.Lesson);
  return (
    <main className={styles.area}>
      <header className={styles.header}>
        <button type="button" aria-label={UIStrings.Back[language]} onClick={back}>
          <ArrowLeft />
        </button>
        <span>{dataApp.NameSeries || dataApp.SeriesName}</span>
        <ChevronRight size={16} />
        {dataApp.ImageURL && <img src={dataApp.ImageURL} alt="" />}
        <span aria-current={!test}>{dataApp.Name}</span>
        {test && (
          <>
            <ChevronRight size={16} />
            <span aria-current>{test.Name}</span>
          </>
        )}
      </header>
      {test ? (
        <div className={styles.detail}>
          <section className={styles.skills}>
            <h2>■ {UIStrings.Skill[language]}</h2>
            {skills.map(({ Id, Name }, index) => {
              // The icon goes by position alone; a fourth skill and those after it get the open
              // book.
              const Icon = skillIcons[index] ?? BookOpen;
              return (
                <button
                  key={Id}
                  type="button"
                  aria-pressed={index === focus}
                  onClick={() => {
                    openings.drop();
                    // The index is also the key of the shelves, so another skill mounts them anew
                    // instead of reusing those of the skill before.
                    setFocus(index);
                  }}
                >
                  <Icon />
                  {Name}
                </button>
              );
            })}
          </section>
          <section className={styles.parts}>
            <h2>■ {UIStrings.Activity[language]}</h2>
            <Shelves key={focus} perRow={3}>
              {(skills[focus]?.Activities ?? []).map((each) => (
                <button
                  key={each.Id}
                  ref={(button) => {
                    // React also calls this with null when the button goes. Parts are compared as
                    // objects, so only the button of the part just left goes on.
                    if (!button || left.current !== each) return;
                    // Cleared at once, because this inline function runs again with each render
                    // and would otherwise pull the focus back every time.
                    left.current = null;
                    button.focus();
                  }}
                  type="button"
                  className={styles.part}
                  onClick={() => void open(each)}
                >
                  <ClipboardCheck />
                  <b>{each.Name}</b>
                </button>
              ))}
            </Shelves>
          </section>
        </div>
      ) : (
        <Shelves perRow={4}>
          {finished(listTheme).map((each, index) => (
            <button
              key={each.Id}
              type="button"
              className={styles.test}
              onClick={() => {
                // A test without lessons has nothing to show and stays closed.
                if (!each.Lesson.length) return;
                // Back to the first skill, as the index left from another test may not exist in
                // this one.
                setFocus(0);
                setTest(each);
              }}
            >
              <BookOpen />
              <b>
                {each.Name}
                <span>{index + 1}</span>
              </b>
            </button>
          ))}
        </Shelves>
      )}
    </main>
  );
}
