export { LearningVocab, StudySkillDetail, StudySkills } from './screens';
