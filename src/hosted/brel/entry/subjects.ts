/*
 * Turns the subject code of an entry or sense into a bracketed label in English and, where there
 * is one, Vietnamese. Codes are looked up whole in a map built once from the table. Entries use
 * knownSubject, which gives nothing for an unknown code; senses go through drawSubject, which
 * falls back on the code's own text.
 */
import type { Piece } from '@/hosted/dictionary';
import { bilingual } from './looks';

/** Subjects as entries name them, and as they are shown: in English, and behind "##" in Vietnamese. */
export const SUBJECT_LIST: readonly { sub: string; display: string }[] = [
  { sub: 'anatomy', display: 'anatomy' },
  { sub: 'anatomy \u009fphẫu', display: 'anatomy##giải phẫu học' },
  { sub: 'architecture', display: 'architecture' },
  { sub: 'architecture \u009fkiến', display: '\tarchitecture##kiến trúc' },
  { sub: 'architecture \u009fktrúc', display: 'architecture##kiến trúc' },
  { sub: 'art \u009fnghệ', display: 'art##nghệ thuật' },
  { sub: 'astronomy \u009fthiên', display: 'astronomy##thiên văn học' },
  { sub: 'biology', display: 'biology' },
  { sub: 'biology \u009fsinh', display: 'biology##sinh học' },
  { sub: 'business', display: 'business' },
  { sub: 'business \u009fkinh', display: 'business##kinh doanh' },
  { sub: 'business \u009ftin', display: 'business##kinh doanh' },
  { sub: 'chemistry', display: 'chemistry' },
  { sub: 'chemistry \u009fhoá', display: 'chemistry##hóa học' },
  { sub: 'computing', display: 'computing' },
  { sub: 'computing \u009ftin', display: 'computing##máy tính' },
  { sub: 'economics', display: 'economics' },
  { sub: 'economics \u009fkinh', display: 'economics##kinh tế' },
  { sub: 'finance \u009ftài', display: 'finance##tài chính' },
  { sub: 'geology \u009fđịa', display: 'geology##địa chất' },
  { sub: 'geometry \u009fđịa', display: 'geometry##hình học' },
  { sub: 'geometry \u009fhình', display: 'geometry##hình học' },
  { sub: 'grammar', display: 'grammar' },
  { sub: 'grammar \u009fngữ', display: 'grammar##ngữ pháp' },
  { sub: 'law', display: 'law' },
  { sub: 'law \u009fluật', display: '\tlaw##luật' },
  { sub: 'linguistics', display: 'linguistics' },
  { sub: 'linguistics \u009fngôn', display: 'linguistics##ngôn ngữ học' },
  { sub: 'mathematics', display: 'mathematics' },
  { sub: 'mathematics \u009ftoán', display: 'mathematics##toán học' },
  { sub: 'medical', display: 'medical' },
  { sub: 'medical \u009fy', display: 'medical##y học' },
  { sub: 'music', display: '\tmusic' },
  { sub: 'music \u009fnhạc', display: 'music ##âm nhạc' },
  { sub: 'philosophy', display: 'philosophy' },
  { sub: 'philosophy \u009ftriết', display: 'philosophy##triết học' },
  { sub: 'phonetics', display: 'phonetics' },
  { sub: 'phonetics \u009fngữ', display: 'phonetics##ngữ âm học' },
  { sub: 'physics', display: 'physics' },
  { sub: 'physics \u009flý', display: 'physics##vật lí học' },
  { sub: 'politics \u009fchính', display: 'politics##chính trị' },
  { sub: 'psychology \u009ftâm', display: 'psychology##tâm lý học' },
  { sub: 'religion', display: 'religion' },
  { sub: 'religion \u009ftôn', display: 'religion##tôn giáo' },
  { sub: 'sport \u009fthể', display: 'sport##thể thao' },
  { sub: 'statistics \u009ftkê', display: 'statistics##số liệu thống kê' },
  { sub: 'technical', display: 'technical' },
];

const displays = new Map(SUBJECT_LIST.map(({ sub, display }) => [sub, display]));

/** A subject in both languages; nothing for one that the table lacks. */
export function knownSubject(code: string): Piece[] {
  const [english = '', vietnamese] = displays.get(code)?.split('##') ?? [];
  // Some displays have a tab in front or a space behind, which would show inside the brackets
  // without the trim.
  return english ? bilingual(english.trim(), vietnamese) : [];
}

/** One that the table lacks is shown as the entry names it. The sign before its Vietnamese word can't be seen. */
export function drawSubject(code: string): Piece[] {
  // An empty list can only mean an unknown code, since a known one has at least its two brackets.
  const known = knownSubject(code);
  const [english = '', vietnamese] = code.split('\u009f');
  // The last piece keeps the label apart from what follows. A blank code would come out here as
  // empty brackets, so callers have to leave it out.
  return [...(known.length > 0 ? known : bilingual(english.trim(), vietnamese)), [' ']];
}
