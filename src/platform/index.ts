export { type AlertButton, showAlert } from './alert';
export { announce } from './announce';
export { addBackHandler, addRouteStack, openScreens, pressBack, removeBackHandler } from './backButton';
export { moveTime, smooth, wantsCalm } from './calm';
export { setContentOrigin } from './contentBridge';
export {
  type Database,
  type DatabaseError,
  onDatabaseTrouble,
  openDatabase,
  type Parameter,
  type Renewal,
  type Result,
  type SqlValue,
  type Statement,
} from './database';
export { type DatabaseFolder, openDatabaseFolder } from './databaseFolder';
export { allowedSpace, device, freeSpace, keepStorage, textScale } from './device';
export { files } from './files';
export { keepTables, keptTables } from './keptTables';
export { keyValue } from './keyValue';
export { say } from './language';
export { links } from './links';
export { localServer } from './localServer';
export { logger, withoutSecrets } from './logger';
export { type Microphone, openMicrophone, type Recording } from './microphone';
export { nameByHeading } from './nameByHeading';
export { type NetworkState, network } from './network';
export {
  boxOnStage,
  lockLandscape,
  lockLandscapeLeft,
  lockPortrait,
  placementNow,
  stageStyles,
  toStage,
  toStageWay,
  upright,
} from './orientation';
export { isReachable, useCovered } from './overlay';
export { ownFiles } from './ownFiles';
export { Popup } from './Popup';
export { pickPicture, pictureSize, resizePicture } from './pictures';
export { showPlainPage } from './plainPage';
export { createSound, Playback, type PlaybackSettings, type PlaybackState, playOnce } from './playback';
export { type PushMessage, push } from './push';
export { isFocusLost, returnFocus } from './returnFocus';
export { appState, fullScreen, keepAwake, keyboard, onClosing } from './screen';
export { stage } from './screenSize';
export { onScriptError } from './scriptErrors';
export { settle, useSettling } from './settle';
export { copyText, openFile, openOutside, share } from './sharing';
export { sleep } from './sleep';
export { Stage, usePlacement } from './stage';
export type { Point } from './stageMapping';
export { exitApp, keepForOffline, restartApp, startDevice } from './start';
export { ScreenContext, useBackHandler } from './useBackHandler';
export { WebView, type WebViewRef } from './WebView';
export type * from './workerMessages';
