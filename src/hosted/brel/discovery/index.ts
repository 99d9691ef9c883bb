export { CommonFirstName } from './CommonFirstName';
export { Discovery } from './Discovery';
export { IrregularVerbs } from './IrregularVerbs';
export { Phonetic } from './Phonetic';
export { WritingTutor } from './WritingTutor';
export { WritingTutorDetail } from './WritingTutorDetail';
