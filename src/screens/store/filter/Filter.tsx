import { Component } from 'react';
import { AppGlobals, type FilterRef, hostActions, hostStore, leaveRegistry } from '@/app';
import type { DataSeriesHistory, GradeSubject, SeriesEntry, SubjectSupplements, TypeScreen } from '@/app/types';
import { addBackHandler, logger, removeBackHandler, showAlert } from '@/platform';
import { ApiService } from '@/services/ApiService';
import { DatabaseService } from '@/services/DatabaseService';
import { type TextKey, UIStrings } from '@/services/UIStrings';
import { busy, rest } from '../busy';
import { ownsApps } from '../library';
import { isSamePosition, keepPosition, readPosition } from '../position';
import { isOnline } from '../requireNetwork';
import { turns } from '../turns';
import { FilterScreen } from './FilterScreen';
import { type GradeEntry, readLibraryLists, storeLists } from './filterLists';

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
  doneDidMount: boolean;
  /** The user holds apps. */
  HasModule: boolean;
  /** Something was chosen before, so that the filter may be left without a choice. */
  HasSeriesHistory: boolean;
  ListGrade: GradeEntry[];
  ListSupplement: SubjectSupplements[];
  /** Subjects of the grade pressed last. */
  dataPressGrade: GradeSubject[];
  Selected: Partial<DataSeriesHistory> | null;
  SelectedSupplement: { Id?: number; IdSubject?: number } | null;
}

const alert = (text: string) => showAlert(UIStrings.Alert[AppGlobals.Language], text);
const say = (key: TextKey) => alert(UIStrings[key][AppGlobals.Language]);

const tabs = () => [AppGlobals.Ref.AppStore, AppGlobals.Ref.MyAppTab].filter((tab) => !!tab);

/** Chooses what the store or the library shows: a series of a grade and subject, or a supplement. */
export class Filter extends Component<FilterProps, FilterState> implements FilterRef {
  state: FilterState = {
    isShow: false,
    isGradeTab: true,
    doneDidMount: false,
    HasModule: false,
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
  private readonly mounts = turns();
  private readonly presses = turns();

  /**
   * Reads the choice and the lists again, and opens the filter by itself where a choice is missing.
   * Each tab runs this with its kind when it has loaded, the first one too: until then there is nothing to do.
   */
  async componentDidMount(isOpened?: boolean | null, kind?: TypeScreen): Promise<void> {
    AppGlobals.Ref.Filter = this;
    if (kind === undefined) return;
    const isOld = this.mounts();
    this.kind = kind;
    this.choice = null;
    try {
      const hasNetwork = await isOnline();
      const choice = await readPosition(kind, hasNetwork);
      const { grades, supplements } = kind === 1 ? await readLibraryLists() : await storeLists();
      const HasModule = await ownsApps();
      if (isOld()) return;

      // Where nobody knows the choice, none is asked for.
      const HasSeriesHistory = choice !== null;
      const isShow = !!isOpened || (!HasSeriesHistory && (kind === 0 || HasModule));
      const known = isOpened ? choice : null;
      this.choice = known ?? null;
      const isSupplement = known ? !known.IdGrade && !!known.IdSupplement : kind === 1 && !grades.length && !!supplements.length;
      this.setState({
        HasModule,
        HasSeriesHistory,
        ListGrade: grades,
        ListSupplement: supplements,
        isGradeTab: !isSupplement,
        Selected: isSupplement || !known ? null : known,
        SelectedSupplement: isSupplement ? { Id: known?.IdSupplement, IdSubject: known?.IdSubject ?? supplements[0]?.Id } : null,
      });
      const first = known?.IdGrade || grades[0]?.Id;
      if (isShow && !isSupplement && first) await this.loadSubjects(first, known?.IdSubject, grades);
      if (isOld()) return;
      this.setState({ doneDidMount: true, isShow });
      if (!choice || (kind === 1 && !HasModule)) hostActions.updateNotchTopBarColor('rgba(132,149,153,1)');
    } catch (error) {
      logger.error('Error componentDidMount: ', error);
    }
  }

  componentWillUnmount(): void {
    this.mounts();
    removeBackHandler(this.handleBackButtonClickFilter);
    leaveRegistry('Filter', this);
  }

  async Show(kind: TypeScreen): Promise<void> {
    addBackHandler(this.handleBackButtonClickFilter);
    busy();
    await this.componentDidMount(true, kind);
    this.setState({ isShow: true });
    rest();
  }

  /** Closes the filter. Unless `keep` is set, tabs that show something else than the filter's choice load again. */
  Hide(keep = false): void {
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
    else say('PleaseChooseSeries');
  };

  readonly onPressLoadSeries = async (IdGrade: number): Promise<void> => {
    busy();
    await this.loadSubjects(IdGrade);
    rest();
  };

  /** Shows the subjects of a grade, the first one chosen unless another is given. */
  private async loadSubjects(IdGrade: number, subject?: number, grades = this.state.ListGrade): Promise<void> {
    const isOld = this.presses();
    try {
      const subjects =
        this.kind === 1
          ? (grades.find(({ Id }) => Id === IdGrade)?.Subjects ?? [])
          : ((await ApiService.GetGradeId(IdGrade))?.data ?? []);
      if (isOld()) return;
      this.setState(({ Selected }) => ({
        dataPressGrade: subjects,
        isGradeTab: true,
        SelectedSupplement: null,
        Selected: { ...Selected, IdGrade, IdSubject: subject ?? subjects[0]?.Id },
      }));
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
    await this.choose(position, 'Đã có lỗi xãy ra! Vui lòng thử lại!');
  };

  readonly onPressSupplement = async (IdSupplement: number): Promise<void> => {
    const { isGradeTab, Selected, SelectedSupplement } = this.state;
    const { IdSubject = 0 } = (isGradeTab ? Selected : SelectedSupplement) ?? {};
    const position = { IdGrade: (isGradeTab && Selected?.IdGrade) || 0, IdSubject, IdSeries: 0, IdSupplement };
    await this.choose(position, 'Error when set Current Serries!');
  };

  /** Stores the choice and has the tabs load it. They hide the busy card when they have. */
  private async choose(position: DataSeriesHistory, refusal: string): Promise<void> {
    busy();
    try {
      if (this.choice && isSamePosition(this.choice, position) && tabs().some((tab) => tab.DataSeriesHistory)) {
        this.Hide();
        return rest();
      }
      const hasNetwork = await isOnline();
      if (!(await this.isAvailable(position, hasNetwork))) return rest();
      if (hasNetwork) {
        const { IdSubject, IdGrade, IdSeries, IdSupplement } = position;
        const answer = await ApiService.SetSeriesUsageHistory(this.kind, IdSubject, IdGrade, IdSeries, IdSupplement);
        if (answer?.code !== 1) {
          alert(refusal);
          return rest();
        }
      } else await keepPosition(position);
      this.onRefresh();
      this.Hide(true);
    } catch (error) {
      logger.error('Error in function Filter.choose: ', error);
      alert(refusal);
      rest();
    }
  }

  /** Without network only a series whose content is on the device can be chosen, and only for the library. */
  private async isAvailable({ IdSeries, IdSupplement }: DataSeriesHistory, hasNetwork: boolean): Promise<boolean> {
    if (this.kind === 0) {
      if (!hasNetwork) say('Check_Network');
      return hasNetwork;
    }
    const [row] = await DatabaseService.GetDataByQuery<{ HasData: number | null }>(
      IdSupplement ? 'SELECT HasData FROM Supplement WHERE IdSupplement = ?' : 'SELECT HasData FROM Series WHERE IdSeries = ?',
      [IdSupplement || IdSeries],
    );
    if (!row) return false;
    if (hasNetwork || IdSupplement || row.HasData === 1) return true;
    say('Check_Network');
    return false;
  }

  render() {
    const { isShow, doneDidMount, isGradeTab, ListGrade, ListSupplement, HasModule } = this.state;
    const isEmpty = (isGradeTab ? ListGrade : ListSupplement).length === 0;
    if (!isShow || !doneDidMount || (isEmpty && this.kind === 0 && !HasModule)) return null;
    return <FilterScreen filter={this} state={this.state} inset={this.props.valuePaddingTop} current={this.choice} />;
  }
}
