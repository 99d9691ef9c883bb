import { type LanguageCode, UIStrings } from '@/core';

/** Kindergarten has grades of its own. */
const kindergarten: Record<string, string> = { 'Lớp Mầm': 'K1', 'Lớp Chồi': 'K2', 'Lớp Lá': 'K3' };

/** "Lớp 3" as the user reads it: "Grade 3" in English. */
export const gradeLabel = (name: string, language: LanguageCode): string =>
  language === 1 ? name : (kindergarten[name] ?? name.replace('Lớp', UIStrings.Grade[language]));

/** The same where the word for a grade stands before it already: "3". */
export const shortGradeLabel = (name: string, language: LanguageCode): string =>
  gradeLabel(name, language)
    .replace(language === 1 ? 'Lớp' : 'Grade', '')
    .trim();
