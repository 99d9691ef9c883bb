export type { LearningSubject, StudySkillTopic } from './SubjectList';
export { LearningVocab, StudySkillDetail, StudySkills } from './screens';
