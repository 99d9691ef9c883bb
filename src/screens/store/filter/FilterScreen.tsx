/*
 * Draws the open filter from the state that Filter hands down and keeps no state of its own. Tab,
 * grade and subject in that state pick one subject, and its colours, groups of series and
 * supplements follow from it. Presses go back to Filter's methods, whose new state draws the
 * screen again. Subjects and supplements are marked by the selection, but a series by the choice
 * that the user came with.
 */
import { ChevronLeft } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import {
  config,
  type DataSeriesHistory,
  type GradeSubject,
  plainColors,
  type SeriesEntry,
  type SubjectSupplements,
  type SupplementEntry,
  translateName,
  UIStrings,
  useHost,
  useLanguage,
} from '@/core';
import { Mascot } from '@/img';
import { device } from '@/platform';
import { Button, CoveringPart, FastImageComponent, ScaleButton } from '@/widgets';
import { CategoryBar } from '../StoreWidgets/CategoryBar';
import { sizes } from '../sizes';
import { words } from '../words';
import type { Filter, FilterState } from './Filter';
import styles from './FilterScreen.module.css';
import { groupSeries } from './filterLists';
import { gradeLabel } from './gradeLabel';

interface Props {
  filter: Filter;
  state: FilterState;
  inset: number;
  /** The choice that the user came with. */
  current: DataSeriesHistory | null;
}

/** Subjects without colours of their own, by their place in the column. */
const grounds = ['#046296', '#34bc26', '#ffc107'];

/**
 * Null and an empty string both fall through to the column's colours, which repeat: place 4 gives
 * 4 % 3 = 1, so '#34bc26'. With a place of 0 or more the last fallback is not reached.
 */
const groundOf = (subject: GradeSubject | SubjectSupplements, index: number) =>
  subject.ColorBg || (grounds[index % grounds.length] ?? plainColors.ColorBg);

export function FilterScreen({ filter, state, inset, current }: Props) {
  const language = useLanguage();
  const seriesColor = useHost(({ seriesColors }) => seriesColors.ColorBg) || plainColors.ColorBg;
  const { isGradeTab, ListGrade, ListSupplement, dataPressGrade, Selected, SelectedSupplement } = state;

  const subjects: (GradeSubject | SubjectSupplements)[] = isGradeTab ? dataPressGrade : ListSupplement;
  const IdSubject = (isGradeTab ? Selected : SelectedSupplement)?.IdSubject;
  // Without a match the index is -1 and subjects[-1] is undefined: the ground falls back to the
  // series' colour, and the content shows neither groups nor mascot.
  const index = subjects.findIndex(({ Id }) => Id === IdSubject);
  const subject = subjects[index];
  const ground = subject ? groundOf(subject, index) : seriesColor;
  // Entries of the supplements' tab have no Series, and the check narrows the type as well. A book
  // may come back in two groups, so its Id is a unique key only within one group.
  const series = subject && 'Series' in subject ? groupSeries(subject.Series ?? []) : [];
  const supplements = subject?.Supplements ?? [];
  const chosenSupplement = isGradeTab ? Selected?.IdSupplement : SelectedSupplement?.Id;

  // The content's key joins tab, grade and subject, as in 'true 3 1'. When one of them changes,
  // React mounts the content anew, so that no DOM state such as a scroll offset passes from one
  // subject to the next.
  return (
    <CoveringPart
      className={styles.filter}
      aria-label={words.chooseSeries[language]}
      data-covers
      style={{ '--series': seriesColor, '--subject': ground } as CSSProperties}
    >
      <header className={styles.head} style={{ paddingTop: inset }}>
        <Button color={seriesColor} icon={<ChevronLeft />} label={UIStrings.Back[language]} onPress={filter.onPressBack} />
        {ListGrade.length > 0 && (
          <CategoryBar
            className={styles.grades}
            names={ListGrade.map(({ Name }) => gradeLabel(Name, language))}
            current={ListGrade.findIndex(({ Id }) => Id === Selected?.IdGrade)}
            onPress={(place) => {
              // The names in the bar stand in the order of ListGrade, so a place in one is a place
              // in the other; a place outside the list does nothing.
              const grade = ListGrade[place];
              if (grade) void filter.onPressLoadSeries(grade.Id);
            }}
          />
        )}
        {ListSupplement.length > 0 && (
          <ScaleButton className={styles.supplementTab} aria-pressed={!isGradeTab} onPress={filter.onPressSupplementTab}>
            {UIStrings.Supplementary_Resources[language]}
          </ScaleButton>
        )}
      </header>
      <div className={styles.body}>
        <nav className={styles.subjects}>
          {subjects.map((each, place) => (
            <Subject
              key={each.Id}
              subject={each}
              ground={groundOf(each, place)}
              isSelected={each === subject}
              onPress={() => filter.onPressSubject(each.Id)}
            />
          ))}
        </nav>
        <div key={`${isGradeTab} ${Selected?.IdGrade} ${IdSubject}`} className={styles.content}>
          {series.map(({ heading, members }) => (
            <Group key={heading} heading={UIStrings[heading][language]}>
              <div className={styles.series}>
                {members.map((entry) => (
                  <Series
                    key={entry.Id}
                    entry={entry}
                    isCurrent={entry.Id === current?.IdSeries}
                    onPress={() => void filter.onPressSeries(entry)}
                  />
                ))}
              </div>
            </Group>
          ))}
          {supplements.length > 0 && (
            <Group isSupplements heading={isGradeTab ? UIStrings.Supplementary_Resources[language].replace('\n', ' ') : null}>
              {supplements.map((entry) => (
                <SupplementOption
                  key={entry.Id}
                  entry={entry}
                  isSelected={entry.Id === chosenSupplement}
                  onPress={() => void filter.onPressSupplement(entry.Id)}
                />
              ))}
            </Group>
          )}
          {subject && <Mascot pose={series.length + supplements.length ? 'read' : 'search'} className={styles.mascot} />}
        </div>
      </div>
    </CoveringPart>
  );
}

interface SubjectProps {
  subject: GradeSubject | SubjectSupplements;
  /**
   * Comes from the parent, because it can depend on the place in the column.
   */
  ground: string;
  isSelected: boolean;
  onPress(): void;
}

function Subject({ subject, ground, isSelected, onPress }: SubjectProps) {
  const language = useLanguage();
  const { Name, ColorBgSelect, ColorText, ColorTextSelect, ImageIcon, ImageIconSelect } = subject;
  const look = isSelected
    ? { background: ColorBgSelect || '#ffffff', color: ColorTextSelect || '#09adef' }
    : { background: ground, color: ColorText || '#ffffff' };
  // The icon needs both of its pictures; with only one it would appear or vanish as the subject is
  // selected.
  return (
    <ScaleButton className={styles.subject} style={look} aria-pressed={isSelected} onPress={onPress}>
      {ImageIcon && ImageIconSelect && (
        <FastImageComponent
          NoReSize
          source={{ uri: isSelected ? ImageIconSelect : ImageIcon }}
          width={0.045 * sizes.L}
          height={0.045 * sizes.L}
        />
      )}
      {translateName(Name, language)}
    </ScaleButton>
  );
}

interface GroupProps {
  /**
   * Null leaves the heading out, as on the supplements' own tab.
   */
  heading: string | null;
  /** Marked in the colour of the series, not of the subject. */
  isSupplements?: boolean;
  children: ReactNode;
}

const Group = ({ heading, isSupplements, children }: GroupProps) => (
  <section className={`${styles.group} ${isSupplements ? styles.supplements : ''}`}>
    {heading && <h2>{heading}</h2>}
    {children}
  </section>
);

/** Width of the content beside the column of subjects, and of one of its series. */
const contentWidth = sizes.S - 0.1 * sizes.L;
/**
 * With S = 400 and L = 800 the content is 400 - 80 = 320 wide and 94 % of that is 300.8, so a tile
 * takes 300.8 / 3.1, about 97, or 300.8 / 4.3, about 70, on an iOS tablet. Worked out once when
 * the module loads, so a later change of sizes does not reach it.
 */
const seriesWidth = (contentWidth * 0.94) / (sizes.isTablet && device.system === 'ios' ? 4.3 : 3.1);

function Series({ entry, isCurrent, onPress }: { entry: SeriesEntry; isCurrent: boolean; onPress(): void }) {
  return (
    <ScaleButton className={styles.tile} style={{ width: seriesWidth }} aria-current={isCurrent} onPress={onPress}>
      <span className={styles.cover} style={{ width: seriesWidth, height: seriesWidth }}>
        <FastImageComponent source={{ uri: entry.ImageURL }} width={0.88 * seriesWidth} height={0.88 * seriesWidth} />
      </span>
      <span className={styles.name}>{entry.Name}</span>
    </ScaleButton>
  );
}

interface SupplementProps {
  entry: Pick<SupplementEntry, 'Id' | 'Name' | 'ImageURL' | 'ImageName'>;
  isSelected: boolean;
  onPress(): void;
}

const bannerWidth = contentWidth * 0.94;

/** A supplement as a banner with a badge that invites to look inside. */
function SupplementOption({ entry, isSelected, onPress }: SupplementProps) {
  const language = useLanguage();
  // Library entries bring a full ImageURL from supplementEntry; the address built from ImageName
  // serves entries that come without one.
  const picture = entry.ImageURL || `${config.BaseUrlPelorin}Content/images/Supplement/${entry.ImageName}`;
  // The label names the button after its supplement, where the badge's text would name them all
  // alike. The picture keeps 333 to 85: a width of 300.8 gives a height of about 76.8.
  return (
    <ScaleButton className={styles.supplement} aria-pressed={isSelected} aria-label={entry.Name} onPress={onPress}>
      <FastImageComponent source={{ uri: picture }} width={bannerWidth} height={(bannerWidth * 85) / 333} />
      <span className={styles.badge}>{UIStrings.ReadMore[language]}</span>
    </ScaleButton>
  );
}
