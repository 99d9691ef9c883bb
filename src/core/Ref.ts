import type {
  DataApp,
  DataSeriesHistory,
  LoginApprovalRequest,
  NotificationPayload,
  TypeScreen,
  VideoLessonRecord,
} from './types';

/**
 * The seam between screens: what each one offers to others under its key.
 * A screen sets its key when it mounts and leaves it when it unmounts; callers check the key first.
 */
export interface ScreenRegistry {
  DialogConformLogin?: DialogConformLoginRef | null;

  /** The home once its first tab has been chosen. */
  PelorinMainSc?: HomeShellRef | null;
  /** The same from its first moment on, for links and messages that ask for a tab. */
  MainScreen?: HomeShellRef | null;
  /** Set while the screen lies open. */
  RatingApp?: object | null;
  SupportOnline?: SupportOnlineRef | null;
  PopupLanguage?: { show(): void; hide(): void } | null;
  DialogAlertLoginLMS?: { show(course: { Phone: string; NameCourse: string; NameTeacher: string }): void } | null;

  AppStore?: AppStoreRef | null;
  MyAppTab?: MyAppTabRef | null;
  Filter?: FilterRef | null;
  AppDetail?: AppDetailRef | null;
  Previews?: { OffPreview(): void; CheckOrientation(): void } | null;

  GameScreen?: { load(): Promise<void>; PrepareData(): Promise<boolean>; recount(): Promise<void> } | null;
  LessonTab?: LessonTabRef | null;
  VideoLessonFrame?: VideoLessonFrameRef | null;

  EWBSC?: BookViewerRef | null;
  BelinaSC?: object | null;
  FileScreen?: { webView: { reload(): void } | null } | null;
  AudioPlayerCDRom?: object | null;
  ProfileTab?: object | null;
}

export interface DialogConformLoginRef {
  show(request: LoginApprovalRequest): void;
}

export interface HomeShellRef {
  Path: string | undefined;
  /**
   * Switches to a tab when there is network, and opens `data` there: the app of a notice, or one that the library suggests.
   * `force` does so on the open tab too. With `retry`, how many of ten tries are over, it waits for the network.
   */
  changeTab(
    index: number,
    route?: 'NOTIFICATION' | 'MYAPPTAB' | null,
    data?: (DataApp | NotificationPayload) | null,
    force?: boolean,
    retry?: number | null,
  ): Promise<void>;
  changeTabCustom(index: number): void;
  GoToSeries(grade: number, subject: number, series: number, supplement: number): Promise<void>;
  setLandscape(on: boolean): void;
  UpdateNotificationRedux(fallback?: string | null): Promise<void>;
}

export interface SupportOnlineRef {
  Show(): void;
  Hide(): void;
}

export interface AppStoreRef {
  dataApp: DataApp | null;
  DataSeriesHistory: DataSeriesHistory | null;
  showDetail(app: DataApp): Promise<void>;
  onRefreshFilter(): void;
  /** Loads today's suggestions again, such as after an app was added to the library. */
  GetListSuggestion(): Promise<void>;
  setOpacityMainView(opacity: number): void;
  /** The search lies open over the tab. */
  refSearchTab: { readonly isShow: boolean } | null;
}

export interface MyAppTabRef {
  DataSeriesHistory: DataSeriesHistory | null;
  onRefreshFilter(): void;
  /** Builds the list of apps again from the device's own data. */
  GetListAppCategory(): Promise<void>;
}

export interface FilterRef {
  state: { isShow: boolean };
  /** Reads the stored choice again, and opens as a compulsory first choice where there is none. */
  load(kind: TypeScreen, isOpened?: boolean, hasNetwork?: boolean): Promise<unknown>;
  Show(kind: TypeScreen): Promise<void>;
  Hide(keepData?: boolean): void;
}

export interface AppDetailRef {
  state: { isShow: boolean; isRenderAppdetail: boolean; refresh: boolean };
  setState<Key extends keyof AppDetailRef['state']>(state: Pick<AppDetailRef['state'], Key>): void;
  Show(app: DataApp): Promise<void>;
  /** One step back: from the reviews to the page, from the page to the store. */
  Hide(): void;
  /** Leaves the page, whatever lies open on it. */
  close(): void;
}

export interface LessonTabRef {
  /** Takes the lessons anew from the slice `themes`, after stars were added there. */
  ReUpdateTab(): void;
  /** Makes the lesson with this `IdLesson` the current one. */
  SetLessonActive(IdLesson: number): void;
}

export interface VideoLessonFrameRef {
  state: { isShow: boolean };
  /** Shows the first video of the lesson, or of a hotspot. */
  LoadVideo(item: Partial<Pick<VideoLessonRecord, 'Id'>> & { Videos: { URL: string }[] }): void;
  Close(): void;
  /** Told of the watched fraction, 0 to 1. */
  GetProcess(fraction: number): Promise<void>;
}

export interface BookViewerRef {
  /** One page at a time, in portrait. */
  readonly isUpright: boolean;
  readonly refMEVSlide?: { state: { isVisible: boolean } } | null;
  readonly refReviewGame?: { state: { isShow: boolean } } | null;
}
