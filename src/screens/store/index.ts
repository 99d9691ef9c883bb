export { AppStore, type StoreTabProps } from './AppStore';
export { loadFacts, type SeriesFacts } from './catalogue';
export { plainColors } from './colors';
export { Filter } from './filter/Filter';
export { gradeLabel, shortGradeLabel } from './filter/gradeLabel';
export { type LibraryTabProps, MyApp } from './MyApp';
export { turns } from './turns';
