export { AppStore } from './AppStore';
export { loadSuggestions } from './catalogue';
export { Filter } from './filter/Filter';
export { gradeLabel } from './filter/gradeLabel';
export { MyApp } from './MyApp';
export { askAhead, forgetAhead } from './placeContent';
export { sendPosition } from './position';
export { nameOf } from './storeApps';
