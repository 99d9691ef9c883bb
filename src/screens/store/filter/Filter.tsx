import { Component, type ContextType } from 'react';
import {
  AppGlobals,
  type DataSeriesHistory,
  type FilterRef,
  findNoDatabase,
  type GradeSubject,
  hostActions,
  hostStore,
  leaveRegistry,
  type SeriesEntry,
  type SubjectSupplements,
  Tab,
  type TypeScreen,
  tellText,
  tellUser,
  whileBusy,
} from '@/core';
import { addBackHandler, logger, removeBackHandler, ScreenContext, settle, showAlert } from '@/platform';
import { ApiService, isOnline, Runs } from '@/services';
import { ownsApps } from '../library';
import { askForChoice } from '../placeContent';
import { isSamePosition, keepPosition, readPosition, sendPosition } from '../position';
import { FilterScreen } from './FilterScreen';
import { type GradeEntry, openingView, readLibraryLists, storeLists } from './filterLists';
import { findObstacle } from './findObstacle';

interface FilterProps {
  /** The kind of screen that it serves first. */
  TypeScreen: TypeScreen;
  /** Space for the device's own bar at the top. */
  valuePaddingTop: number;
}

export interface FilterState {
  isShow: boolean;
  /** True for grades, false for supplements. */
  isGradeTab: boolean;
  /** Something was chosen before, so that the filter may be left without a choice. */
  HasSeriesHistory: boolean;
  ListGrade: GradeEntry[];
  ListSupplement: SubjectSupplements[];
  /** Subjects of the grade pressed last. */
  dataPressGrade: GradeSubject[];
  Selected: Partial<DataSeriesHistory> | null;
  SelectedSupplement: { Id?: number; IdSubject?: number } | null;
}

const tabs = () => [AppGlobals.Ref.AppStore, AppGlobals.Ref.MyAppTab].filter((tab) => !!tab);

/** Chooses what the store or the library shows: a series of a grade and subject, or a supplement. */
export class Filter extends Component<FilterProps, FilterState> implements FilterRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  state: FilterState = {
    isShow: false,
    isGradeTab: true,
    HasSeriesHistory: false,
    ListGrade: [],
    ListSupplement: [],
    dataPressGrade: [],
    Selected: null,
    SelectedSupplement: null,
  };
  private kind: TypeScreen = this.props.TypeScreen;
  /** The choice that the user found when he opened the filter. */
  private choice: DataSeriesHistory | null = null;
  /** The user has opened it, or waits for it to come up. */
  private isWanted = false;
  private readonly loads = new Runs();
  private readonly gradePresses = new Runs();

  componentDidMount(): void {
    AppGlobals.Ref.Filter = this;
  }

  /**
   * Reads the choice and the lists again, and shows them if the user asked for it or a choice is missing. Each tab runs this
   * when it has loaded. False when there is nothing to choose from.
   */
  async load(kind: TypeScreen, isOpened = false, isReachable?: boolean): Promise<boolean> {
    // Content that comes late takes it from nobody who is choosing.
    if (this.isWanted && !isOpened) return true;
    const isOvertaken = this.loads.begin();
    // On another tab nobody expects it.
    const isOld = () => isOvertaken() || !(kind === Tab.Library ? AppGlobals.Ref.MyAppTab : AppGlobals.Ref.AppStore);
    this.kind = kind;
    this.choice = null;
    try {
      const hasNetwork = isReachable ?? (await isOnline());
      const isLibrary = kind === Tab.Library;
      const [choice, lists, hasApps] = await Promise.all([
        readPosition(kind, hasNetwork),
        isLibrary ? readLibraryLists() : storeLists(),
        isLibrary && ownsApps(),
      ]);
      if (isOld()) return true;
      // The filter would cover the page that says so.
      if (findNoDatabase()) return false;

      // Where nobody knows the choice, none is asked for.
      const HasSeriesHistory = choice !== null;
      this.choice = (isOpened && choice) || null;
      const view = openingView(kind, this.choice, lists);
      // A compulsory choice out of nothing could never be made.
      const isFilled = (view.isGradeTab ? lists.grades : lists.supplements).length > 0;
      const isShow = isFilled && (isOpened || (!HasSeriesHistory && (!isLibrary || hasApps)));
      const { grades: ListGrade, supplements: ListSupplement } = lists;
      this.setState({ ...view, HasSeriesHistory, ListGrade, ListSupplement, dataPressGrade: [] });
      const grade = view.Selected?.IdGrade || lists.grades[0]?.Id;
      if (isShow && view.isGradeTab && grade) {
        const isPressed = this.gradePresses.begin();
        await this.loadSubjects(grade, view.Selected, () => isOld() || isPressed(), ListGrade);
      }
      if (isOld()) return true;
      this.setState({ isShow });
      if (isShow && isOpened) addBackHandler(this.handleBackButtonClickFilter, this.context);
      if (!choice || (isLibrary && !hasApps)) hostActions.updateNotchTopBarColor('rgba(132,149,153,1)');
      return isFilled;
    } catch (error) {
      logger.error('Error componentDidMount: ', error);
      return false;
    }
  }

  componentDidUpdate(_: FilterProps, { isShow }: FilterState): void {
    if (isShow !== this.state.isShow) settle();
  }

  componentWillUnmount(): void {
    this.loads.drop();
    removeBackHandler(this.handleBackButtonClickFilter);
    leaveRegistry('Filter', this);
  }

  async Show(kind: TypeScreen): Promise<void> {
    this.isWanted = true;
    const isFilled = await whileBusy(() => this.load(kind, true));
    if (isFilled) return;
    this.isWanted = false;
    if (isFilled === undefined) this.loads.drop();
    else tellUser('ErrorInProcessing');
  }

  /** Closes the filter. Unless `keep` is set, tabs that show something else than the filter's choice load again. */
  Hide(keep = false): void {
    // A link may have come while its lists were loading.
    if (this.isWanted) this.loads.drop();
    this.isWanted = false;
    if (!this.state.isShow) return;
    const { choice } = this;
    const differs = ({ DataSeriesHistory }: { DataSeriesHistory: DataSeriesHistory | null }) =>
      !!choice && !!DataSeriesHistory && !isSamePosition(choice, DataSeriesHistory);
    if (!keep && tabs().some(differs)) this.onRefresh();
    hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg || '#D5F2FA');
    removeBackHandler(this.handleBackButtonClickFilter);
    this.setState({ isShow: false });
  }

  private onRefresh(): void {
    for (const tab of tabs()) tab.onRefreshFilter();
  }

  private readonly handleBackButtonClickFilter = (): boolean => {
    this.Hide();
    return true;
  };

  readonly onPressBack = (): void => {
    if (this.state.HasSeriesHistory) this.Hide();
    else tellUser('PleaseChooseSeries');
  };

  readonly onPressLoadSeries = async (IdGrade: number): Promise<void> => {
    const [isOld, rest] = this.gradePresses.cover({ screen: this.context });
    await this.loadSubjects(IdGrade, { ...this.state.Selected, IdSubject: undefined }, isOld);
    rest();
  };

  /** Shows the subjects of a grade, the first one unless `kept` names another. */
  private async loadSubjects(
    IdGrade: number,
    kept: FilterState['Selected'],
    isOld: () => boolean,
    grades = this.state.ListGrade,
  ): Promise<void> {
    try {
      const subjects =
        this.kind === Tab.Library
          ? (grades.find(({ Id }) => Id === IdGrade)?.Subjects ?? [])
          : (await ApiService.GetGradeId(IdGrade))?.data;
      if (isOld()) return;
      if (!subjects) return tellUser('ErrorInProcessing');
      const series = subjects.flatMap(({ Series }) => Series ?? []).find(({ Id }) => Id === kept?.IdSeries);
      if (series) AppGlobals.config.CurrentSeriesName = series.Name;
      const Selected = { ...kept, IdGrade, IdSubject: kept?.IdSubject ?? subjects[0]?.Id };
      this.setState({ dataPressGrade: subjects, isGradeTab: true, Selected });
    } catch (error) {
      logger.error('Error in function Filter.onPressLoadSeries: ', error);
    }
  }

  readonly onPressSupplementTab = (): void =>
    this.setState(({ ListSupplement, SelectedSupplement }) => ({
      isGradeTab: false,
      Selected: null,
      SelectedSupplement: SelectedSupplement ?? { IdSubject: ListSupplement[0]?.Id },
    }));

  readonly onPressSubject = (IdSubject: number): void =>
    this.setState(({ isGradeTab, Selected, SelectedSupplement }) =>
      isGradeTab
        ? { Selected: { IdGrade: Selected?.IdGrade, IdSubject }, SelectedSupplement }
        : { Selected, SelectedSupplement: { ...SelectedSupplement, IdSubject } },
    );

  readonly onPressSeries = async ({ Id, Name, IdSubject }: SeriesEntry): Promise<void> => {
    AppGlobals.config.CurrentSeriesName = Name;
    const { Selected } = this.state;
    const position = {
      IdGrade: Selected?.IdGrade ?? 0,
      IdSubject: IdSubject ?? Selected?.IdSubject ?? 0,
      IdSeries: Id,
      IdSupplement: 0,
    };
    await this.choose(position, () => tellText('Đã có lỗi xãy ra! Vui lòng thử lại!'));
  };

  readonly onPressSupplement = async (IdSupplement: number): Promise<void> => {
    const { isGradeTab, Selected, SelectedSupplement } = this.state;
    const { IdSubject = 0 } = (isGradeTab ? Selected : SelectedSupplement) ?? {};
    const position = { IdGrade: (isGradeTab && Selected?.IdGrade) || 0, IdSubject, IdSeries: 0, IdSupplement };
    await this.choose(position, () => showAlert('', 'Error when set Current Serries!'));
  };

  /** Stores the choice and has the tabs load it. */
  private async choose(position: DataSeriesHistory, sayRefused: () => void): Promise<void> {
    if (this.choice && isSamePosition(this.choice, position) && tabs().some((tab) => tab.DataSeriesHistory)) return this.Hide();
    try {
      const end = await whileBusy((isGivenUp) => this.keep(position, isGivenUp));
      // The server may still take it, or has done so.
      if (end === undefined && this.choice) void sendPosition(this.kind, this.choice);
      if (end === 'offline') tellUser('Check_Network');
      if (end === 'refused') sayRefused();
      if (end !== 'kept') return;
      this.onRefresh();
      this.Hide(true);
    } catch (error) {
      logger.error('Error in function Filter.choose: ', error);
      sayRefused();
    }
  }

  private async keep(position: DataSeriesHistory, isGivenUp: () => boolean) {
    const hasNetwork = await isOnline();
    const obstacle = await findObstacle(this.kind, position, hasNetwork);
    if (obstacle || isGivenUp()) return obstacle;
    if (hasNetwork) {
      const handOver = this.kind === Tab.Store ? askForChoice(position) : () => keepPosition(position).catch(() => {});
      const answer = await sendPosition(this.kind, position);
      if (answer?.code !== 1) return 'refused';
      if (!isGivenUp()) await handOver();
    } else await keepPosition(position);
    return 'kept';
  }

  render() {
    if (!this.state.isShow) return null;
    return <FilterScreen filter={this} state={this.state} inset={this.props.valuePaddingTop} current={this.choice} />;
  }
}
