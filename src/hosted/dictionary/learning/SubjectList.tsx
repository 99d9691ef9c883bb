/*
 * Draws a titled page of rows that each carry an English and a Vietnamese name. `SubjectList`
 * picks a row component from `rows` by its `type`; each of these adds its icon and what stands at
 * the right end, and leaves the button itself to `LearningRow`. A press hands the row's own item
 * back through `onTapped`, and Back pops the page from the navigation.
 */
import type { ComponentType, ReactNode } from 'react';
import { wordnookConstants } from '../constants';
import { useDictionary } from '../DictionaryProvider';
import { ScreenFrame } from '../frame';
import { ImageAssets, type Picture, subjectPicture } from '../pictures';
import styles from './SubjectList.module.css';

/** A topic, or a text of one. */
export interface StudySkillTopic {
  name_en: string;
  name_vi: string;
}

/** A field of words to learn. */
export interface LearningSubject extends StudySkillTopic {
  total_word: number | string;
  /** It is a level of words, whatever they are about. */
  isLevel?: boolean;
  field_query?: string;
}

interface RowProps<Item> {
  data: Item;
  onTapped?(item: Item): void;
}

interface LearningRowProps extends RowProps<StudySkillTopic> {
  icon?: Picture;
  rightComponent?: ReactNode;
  containerBackground?: string;
}

/**
 * Without `onTapped` the button is disabled, but looks after its icon and names as before. The
 * outer span is marked Vietnamese and the English name inside it English, so that each is read out
 * in its own language.
 */
const LearningRow = ({ data, icon: Icon, rightComponent, containerBackground, onTapped }: LearningRowProps) => (
  <button
    type="button"
    className={styles.row}
    style={{ background: containerBackground }}
    disabled={!onTapped}
    onClick={() => onTapped?.(data)}
  >
    <span className={styles.icon}>{Icon && <Icon />}</span>
    <span lang="vi">
      <b lang="en">{data.name_en}</b>
      {data.name_vi}
    </span>
    {rightComponent}
  </button>
);

/**
 * `LearningRow` knows only the two names, yet it returns the very object it was given, so the
 * handler still gets the whole subject with its `isLevel` and `total_word`.
 */
const SubjectItem = (row: RowProps<LearningSubject>) => (
  <LearningRow
    {...(row as RowProps<StudySkillTopic>)}
    icon={subjectPicture(row.data.name_en)}
    rightComponent={<small>{`${row.data.total_word}\ntừ vựng`}</small>}
  />
);

const SkillTopicItem = (row: RowProps<StudySkillTopic>) => <LearningRow {...row} icon={ImageAssets.ic_folder} />;

const SkillTextItem = (row: RowProps<StudySkillTopic>) => (
  <LearningRow
    {...row}
    icon={ImageAssets.ic_letter_green}
    containerBackground="#f6f7f8"
    rightComponent={<ImageAssets.ic_arrow_right className={styles.arrow} />}
  />
);

/**
 * The values of these constants are the keys of `rows`, and so the only ones that `type` accepts.
 * A new kind of list needs an entry there.
 */
const { LearnVocab, StudySkills, StudySkillDetail } = wordnookConstants.LearningTypes;

/** How the rows of each kind of list are drawn. */
const rows = { [LearnVocab]: SubjectItem, [StudySkills]: SkillTopicItem, [StudySkillDetail]: SkillTextItem };

interface SubjectListProps<Item> {
  data: readonly Item[];
  title: string;
  subTitle: string;
  type: keyof typeof rows;
  backButtonVisiable?: boolean;
  /** Without it rows can't be pressed. */
  onItemTapped?(item: Item): void;
}

export function SubjectList<Item extends StudySkillTopic>({
  data,
  title,
  subTitle,
  type,
  backButtonVisiable,
  onItemTapped,
}: SubjectListProps<Item>) {
  const { OrvoRootNavigation } = useDictionary();
  // The cast gives up the tie between `type` and `Item`, so callers must match them: `LearnVocab`
  // with items that lack `total_word` would print "undefined" as the count.
  const Row = rows[type] as ComponentType<RowProps<Item>>;
  return (
    <div className={styles.page}>
      <ScreenFrame title={title} backButtonVisiable={backButtonVisiable} onBack={() => OrvoRootNavigation.pop()} />
      <p>{subTitle}</p>
      <ul>
        {data.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a list that stays as it came
          <li key={index}>
            <Row data={item} onTapped={onItemTapped} />
          </li>
        ))}
      </ul>
    </div>
  );
}
