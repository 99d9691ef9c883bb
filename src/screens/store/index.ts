export { AppStore, type StoreTabProps } from './AppStore';
export { loadSuggestions } from './catalogue';
export { Filter } from './filter/Filter';
export { gradeLabel, shortGradeLabel } from './filter/gradeLabel';
export { type LibraryTabProps, MyApp } from './MyApp';
export { turns } from './turns';
