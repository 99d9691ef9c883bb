/*
 * Searches the store by text and lists the apps found, over the whole tab. Submitting the form or
 * choosing a remembered text runs getAppWithSearch, which asks findApps and then updates history,
 * results and a search counter together. The counter picks the picture and text of the empty page
 * and renews the grid after each search. The component renders nothing while hidden but keeps its
 * state, and the last results also live outside it for the next mount.
 */
import { BookOpen, ChevronLeft, GraduationCap, History, Search, Shapes, Users } from 'lucide-react';
import { type ReactNode, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { hostActions, hostStore, type StoreApp, tellUser, translateName, UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import { announce, lockPortrait, useBackHandler, useSettling } from '@/platform';
import { ApiService, whileOnline } from '@/services';
import { CornerLabels, FastImageComponent, PriceTag, ScaleButton, TileGrid } from '@/widgets';
import { isListed } from './catalogue';
import { shortGradeLabel } from './filter/gradeLabel';
import styles from './SearchTab.module.css';
import { sizes } from './sizes';
import { nameOf } from './storeApps';
import { headerHeight } from './TabHeader';

interface Props {
  isShow: boolean;
  inset: number;
  onHide(): void;
  onPressApp(app: StoreApp): void;
}

/** The apps found last. They outlive the tab, so that a child who comes back finds them. */
let lastResults: StoreApp[] = [];

/** Side of a result's cover with its frame, and the gap around. */
const side = 0.3 * sizes.S;
/**
 * With sizes.S at 400, side is 120 and gap 12, so a result cell is 376 wide and 132 high.
 */
const gap = 0.1 * side;

/** Null without an answer. */
async function findApps(text: string): Promise<StoreApp[] | null> {
  const answer = await ApiService.GetAppForSearchKey(text);
  // Null means that no usable answer came, which the caller reports as an error. A numeric code
  // other than 1 counts as an answer with no apps, and thus gives an empty list.
  if (typeof answer?.code !== 'number') return null;
  return answer.code === 1 ? answer.data.filter(isListed) : [];
}

/** The search of the store, over the whole tab. What was typed stays while it is hidden. */
export function SearchTab({ isShow, inset, onHide, onPressApp }: Props) {
  const language = useLanguage();
  const [StrSearch, setStrSearch] = useState('');
  // Each answered or failed search adds its text at the end, repeats included. Offline or empty
  // searches that yield undefined add nothing.
  const [HistorySearch, setHistorySearch] = useState<string[]>([]);
  const [isHistoryShown, setHistoryShown] = useState(false);
  // Counts the searches that brought an answer. Zero shows the invitation to type, and anything
  // above it with no results shows that nothing was found.
  const [countTimeSearch, setCountTimeSearch] = useState(0);
  const [results, setResults] = useState(lastResults);
  const field = useRef<HTMLInputElement>(null);

  // While shown, the search holds portrait and its own bar colour. The cleanup reads the series
  // colour at the moment of hiding, so a change made meanwhile is respected.
  useEffect(() => {
    if (!isShow) return;
    lockPortrait();
    hostActions.updateNotchTopBarColor('#5FE7FF');
    return () => void hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg);
  }, [isShow]);
  // The back handler needs a return value, so it gets this wrapper, while the button in the header
  // calls onHide directly.
  const hide = () => {
    onHide();
    return true;
  };
  useBackHandler(hide, { isOn: isShow });
  useSettling(isShow);

  const getAppWithSearch = async (text: string) => {
    // What an earlier search has not found is no answer to this one.
    if (text && results.length === 0) setCountTimeSearch(0);
    // Three outcomes follow: undefined ends the search silently, as for an empty text; null tells
    // the user of an error and keeps the old results; a list, even an empty one, replaces them.
    const found = await whileOnline(async () => (text ? findApps(text) : undefined), 'Warning', 'Warning_Offline');
    if (found === undefined) return;
    setHistorySearch((history) => [...history, text]);
    setHistoryShown(false);
    if (!found) return tellUser('ErrorInProcessing');
    // Kept in the module as well as in state, because state is lost on unmount and the next mount
    // starts from this variable.
    lastResults = found;
    setResults(found);
    // The count is the key of the grid, so a new value mounts a fresh one instead of reusing that
    // of the earlier results.
    setCountTimeSearch((count) => count + 1);
    announce(found.length > 0 ? `${UIStrings.Result[language]}: ${found.length}` : UIStrings.No_FindResult[language]);
  };

  /** A touch beside the field takes the keyboard away, also where browsers leave it to the page. */
  const hideKeyboard = ({ target }: SyntheticEvent) => {
    // Touches on the input itself are left out, otherwise tapping the field would at once take its
    // focus away.
    if (target !== field.current) field.current?.blur();
  };

  // Comes after all hooks, which React requires to run in the same order on each render.
  if (!isShow) return null;
  // Matches anywhere in the text and ignores case: typing "at" keeps "Cat" and "Math". An empty
  // field would match everything, but the list is not shown then.
  const remembered = HistorySearch.filter((text) => text.toUpperCase().includes(StrSearch.toUpperCase()));
  return (
    <search className={styles.search} onClickCapture={hideKeyboard} onTouchMove={hideKeyboard}>
      <form
        className={styles.head}
        style={{ height: headerHeight(inset), paddingTop: inset }}
        onSubmit={(event) => {
          // Keeps the browser from submitting the form itself, which would reload the page.
          event.preventDefault();
          field.current?.blur();
          void getAppWithSearch(StrSearch);
        }}
      >
        <ScaleButton
          className={styles.back}
          autoFocus={Boolean(StrSearch)}
          aria-label={UIStrings.Back[language]}
          onPress={onHide}
        >
          <ChevronLeft />
        </ScaleButton>
        <label className={styles.field}>
          <input
            ref={field}
            type="search"
            enterKeyHint="search"
            autoComplete="off"
            autoFocus={!StrSearch}
            aria-label={UIStrings.Search[language]}
            placeholder={`${UIStrings.Search[language]}...`}
            value={StrSearch}
            onChange={({ currentTarget }) => setStrSearch(currentTarget.value)}
            onFocus={() => setHistoryShown(true)}
          />
          <Search />
        </label>
      </form>

      {StrSearch && isHistoryShown && remembered.length > 0 && (
        <ul className={styles.history}>
          {remembered.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a text stands here as often as it was searched
            <li key={index}>
              <ScaleButton
                onPress={() => {
                  setStrSearch(text);
                  // The text is passed on directly, since StrSearch in this closure still holds
                  // the old value after setStrSearch.
                  void getAppWithSearch(text);
                }}
              >
                <History />
                {text}
              </ScaleButton>
            </li>
          ))}
        </ul>
      )}

      {results.length > 0 ? (
        <TileGrid
          key={countTimeSearch}
          className={styles.results}
          items={results}
          keyOf={({ Id }) => Id}
          columns={1}
          cell={{ width: sizes.S - 2 * gap, height: side + gap }}
          top={gap}
          bottom={0.1 * sizes.L}
          render={(app) => <Result app={app} onPress={onPressApp} />}
        />
      ) : (
        <div className={styles.empty}>
          <Mascot pose={countTimeSearch ? 'oops' : 'search'} />
          <p>{UIStrings[countTimeSearch ? 'No_FindResult' : 'EnterTextInputToSearch'][language]}</p>
        </div>
      )}
    </search>
  );
}

/** Some servers answer plain names here, others whole records. */
const names = (entries?: readonly (string | { Name: string })[] | null) =>
  (entries ?? []).map((entry) => (typeof entry === 'string' ? entry : entry.Name));

/**
 * One found app as a button: cover, name, price and facts. Empty fields show "..." so that each
 * row of facts stays in place.
 */
function Result({ app, onPress }: { app: StoreApp; onPress(app: StoreApp): void }) {
  const language = useLanguage();
  // Joining an empty list gives an empty string, which the || turns into "...".
  const translated = (list: readonly string[]) => list.map((name) => translateName(name, language)).join(', ') || '...';
  const grades = names(app.Grades);
  return (
    <ScaleButton className={styles.result} onPress={() => onPress(app)}>
      <span className={styles.cover}>
        <CornerLabels labels={app.Labels} width={1.15 * side} />
        <FastImageComponent source={{ uri: app.ImageURL }} width={0.7 * side} height={0.7 * side} />
      </span>
      <span className={styles.facts}>
        <strong>{nameOf(app, language)}</strong>
        <span className={styles.tag}>
          <PriceTag labels={app.Labels} />
        </span>
        <Fact icon={<BookOpen />}>{app.SeriesName || app.SupplementName || '...'}</Fact>
        <Fact icon={<Shapes />}>{translated(names(app.Subjects))}</Fact>
        <Fact icon={<GraduationCap />}>
          {UIStrings.Grade[language]} {grades.length === 0 && '...'}
          {grades.map((grade) => (
            <span key={grade} className={styles.grade}>
              {shortGradeLabel(grade, language)}
            </span>
          ))}
        </Fact>
        <Fact icon={<Users />}>{translated(names(app.Support))}</Fact>
      </span>
    </ScaleButton>
  );
}

const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <span className={styles.fact}>
    {icon}
    <span className={styles.value}>{children}</span>
  </span>
);
