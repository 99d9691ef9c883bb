/*
 * Three pages of the learning part, each a `SubjectList` with its own titles and kind of row. The
 * first two push another screen when a row is pressed, while the last has no handler, so its rows
 * can't be pressed.
 */
import { wordnookConstants } from '../constants';
import { useDictionary } from '../DictionaryProvider';
import { type LearningSubject, type StudySkillTopic, SubjectList } from './SubjectList';

const types = wordnookConstants.LearningTypes;

/** Fields of words to learn; each opens the search. */
export function LearningVocab({ subjects = [] }: { subjects?: readonly LearningSubject[] }) {
  const { OrvoRootNavigation } = useDictionary();
  // A subject with `isLevel` searches with type 'all', one without the flag with 'subject'. The
  // whole subject goes along as `data` in both cases.
  return (
    <SubjectList
      data={subjects}
      title="Learn Vocabulary"
      subTitle="Học từ vựng"
      type={types.LearnVocab}
      onItemTapped={(data) =>
        OrvoRootNavigation.push('SearchWord', {
          title: data.name_en,
          type: data.isLevel ? 'all' : 'subject',
          data,
          hidenRecent: true,
        })
      }
    />
  );
}

/** Topics about learning; each opens its texts. */
export function StudySkills({ topics = [] }: { topics?: readonly StudySkillTopic[] }) {
  const { OrvoRootNavigation } = useDictionary();
  return (
    <SubjectList
      data={topics}
      title="Study skills"
      subTitle="Các kĩ năng học tập"
      type={types.StudySkills}
      onItemTapped={(topic) => OrvoRootNavigation.push('StudySkillDetail', topic)}
    />
  );
}

export function StudySkillDetail({ texts = [] }: { texts?: readonly StudySkillTopic[] }) {
  // Reads the topic that `StudySkills` pushed as the parameters of this screen. Without one both
  // titles are empty.
  const topic = useDictionary().OrvoRootNavigation.getParams<StudySkillTopic>('StudySkillDetail');
  return (
    <SubjectList
      data={texts}
      title={topic?.name_en ?? ''}
      subTitle={topic?.name_vi ?? ''}
      type={types.StudySkillDetail}
      backButtonVisiable
    />
  );
}
