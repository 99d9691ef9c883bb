/**
 * Opens apps by their kind. Those whose content is pages, tracks or files go through the content launcher, which lays that
 * content out for their viewers.
 *
 * Every way to an app ends in `openApp`, whatever names its record has. `enterApp` makes it the one that `AppGlobals.config`
 * speaks of. What a viewer is handed stands in `Contents` (`src/core/types/launch.ts`), and is put together in `loadContent`.
 */
export { askForNews } from './askForNews';
export { handleTouchApp } from './ContentLauncher';
export { enterApp, toDataApp } from './enterApp';
export { openApp } from './openApp';
export { restoreTopBar } from './restoreTopBar';
