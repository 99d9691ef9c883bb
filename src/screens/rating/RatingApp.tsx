/*
 * Asks the user to rate one app, saves the answer and brings the server and the app's detail page
 * up to date. Loading finds the reasons and the account; from then on RatingForm reports changes
 * through callbacks, and they gather in Data. A vote is saved first, and then the thank-you card
 * takes the form's place. The card and the pass button both end in onHide, which closes the screen
 * and goes on working after it.
 */
import { Component } from 'react';
import {
  AppGlobals,
  hostActions,
  hostStore,
  leaveRegistry,
  NavigationService,
  type ScreenProps,
  tellUser,
  whileBusy,
} from '@/core';
import { device, logger } from '@/platform';
import { ApiService, briefly, DatabaseService, ifOnline, isOnline, type Owner, type Row, voteStatistics } from '@/services';
import { neverAskAgain, type Rating, reportSoon, saveRating } from '@/viewers/scores';
import { RatingForm } from './RatingForm';
import { ThankYouCard } from './ThankYouCard';

export type Reason = Row<'ReviewTitle'>;

/**
 * What is added to Rating steers the form: a vote saves only score, name, title and description.
 */
export interface RatingData extends Rating {
  /** 0 liked, 1 disliked. It only decides which reasons are offered. */
  IdReaction: number | null;
  /**
   * The row of the chosen reason, set and cleared together with Title.
   */
  TitleId: number | null;
  /**
   * Acted on when the user passes; a vote takes no notice of it.
   */
  isNotShowAgain: boolean;
}

interface State {
  Data: RatingData;
  reasons: Reason[];
  hasAccount: boolean;
  /**
   * Null shows the form, 'DIALOG' the card that thanks for the vote.
   */
  screen: 'DIALOG' | null;
}

/** Asks for the user's opinion of an app, above the screen of that app. */
export class RatingApp extends Component<ScreenProps<'RatingApp'>, State> {
  state: State = {
    Data: {
      Score: 0,
      FullName: '',
      IdReaction: null,
      Title: '',
      TitleId: null,
      Description: '',
      isNotShowAgain: false,
    },
    reasons: [],
    hasAccount: false,
    screen: null,
  };

  /** The rating is given in the name of the account, or of this device. */
  private owner: Owner = { IdAccount: null, IdDevice: device.uniqueId };

  private get app() {
    return this.props.route.params;
  }

  async componentDidMount(): Promise<void> {
    AppGlobals.Ref.RatingApp = this;
    hostActions.updateNotchTopBarColor('rgba(255,255,255,0.2)');
    try {
      await whileBusy(() => this.load());
    } catch (error) {
      // After a failed load the form stays, with whatever was read before the failure.
      logger.error('Error in function RatingApp.componentDidmount: ', error);
    }
  }

  private async load(): Promise<void> {
    const readReasons = async () =>
      this.setState({ reasons: await DatabaseService.GetDataByQuery<Reason>('SELECT * FROM ReviewTitle ORDER BY Id') });
    await briefly(ifOnline(ApiService.GetReviewTitle), readReasons);
    // The reasons shown come from the local table, so those stored earlier serve without a network
    // too. This read follows the request to pick up what the table holds by then.
    await readReasons();
    const [user] = await DatabaseService.GetDataByQuery<Row<'GeneralInfo'>>('SELECT * FROM GeneralInfo LIMIT 1');
    // Without an account the owner stays this device, and onPressVote then insists on a name.
    if (!user?.IdAccount) return;
    // One of the two ids is set and the other null, here as in the initial value.
    this.owner = { IdAccount: String(user.IdAccount), IdDevice: null };
    this.setState({ hasAccount: true });
    this.change({ FullName: user.FullName ?? '' });
  }

  componentWillUnmount(): void {
    // The presentation below may have lost its sound or its place.
    AppGlobals.Ref.FileScreen?.webView?.reload();
    // An empty colour falls back as well, which `??` would let through.
    hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg || '#D5F2FA');
    leaveRegistry('RatingApp', this);
  }

  private readonly change = (changes: Partial<RatingData>): void => {
    // Merges into the newest state, so two changes in quick succession don't undo each other.
    this.setState(({ Data }) => ({ Data: { ...Data, ...changes } }));
  };

  readonly onStarRatingPress = (Score: number): void => this.change({ Score });

  readonly onPressLike_UnLike = (reaction: number): void => {
    const { IdReaction } = this.state.Data;
    // The same reaction pressed twice is taken back: 1, then 1 again, gives null. The reason goes
    // in either case, because the reasons offered depend on the reaction.
    this.change({ IdReaction: reaction === IdReaction ? null : reaction, Title: '', TitleId: null });
  };

  /** The server is told the Vietnamese words, whatever the user reads. */
  readonly onPressReactionAnswer = ({ Title, IdReviewTitle }: Reason): void =>
    this.change({ Title: Title ?? '', TitleId: IdReviewTitle });

  readonly onPressVote = async (): Promise<void> => {
    const { Score, FullName, Title, Description } = this.state.Data;
    const { owner } = this;
    // A score of 0 means that no star has been chosen yet.
    if (!Score) return tellUser('pleaseChooseNumberOfStar');
    if (!owner.IdAccount && !FullName.trim()) return tellUser('PleaseEnterYourName');
    try {
      await whileBusy(async () => {
        // Saving comes before the exchange with the server, so the vote doesn't depend on a
        // network. If saving throws, the card isn't shown and the form keeps its answers.
        await saveRating(this.app.IdBook, owner, { Score, FullName, Title, Description });
        await briefly(ifOnline(() => ApiService.GetDataThemeLog().then(() => this.UpdateReduxAppDetail())));
      });
      this.setState({ screen: 'DIALOG' });
    } catch (error) {
      logger.error('Error in function RatingApp.onPressVote: ', error);
    }
  };

  readonly onPressPass = async (): Promise<void> => {
    // Stored before the screen closes, under the same book id that a vote uses.
    if (this.state.Data.isNotShowAgain) await neverAskAgain(this.app.IdBook);
    await this.onHide();
  };

  /** Closes at once; the server hears of it afterwards. */
  readonly onHide = async (): Promise<void> => {
    // The steps below run on without the screen, so they work with props and the store and must
    // not rely on the component's state being drawn.
    NavigationService.close(this.props.route.key);
    await reportSoon(this.app.IdBook);
    // Offline it ends here, after reportSoon has been given the book.
    if (!(await isOnline())) return;
    await ApiService.GetDataThemeLog();
    await this.UpdateReduxAppDetail();
    const unread = await ApiService.GetNumberNotificationUnload();
    if (unread?.code === 1) hostActions.updateNotificationNum(unread.data);
  };

  /** Brings the votes on the app's detail page up to date, as long as it is open. */
  async UpdateReduxAppDetail(): Promise<void> {
    const { dataApp } = this.app;
    // Asked before the request and again after it: the user may have gone to another app's page
    // meanwhile, whose details must not be overwritten.
    const isShown = () => hostStore.getState().appDetail.detail?.Id === dataApp?.Id;
    if (!dataApp || !isShown()) return;
    try {
      const { IdGrade, IdSubject, IdSeries, Id, IdSupplement } = dataApp;
      const answer = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, Id, IdSupplement);
      // The statistics are spread last, so they win over fields of the same name in the answer.
      if (answer?.code === 1 && isShown()) hostActions.updateAppDetail({ ...answer.data, ...voteStatistics(answer.data) });
    } catch (error) {
      logger.error('Error in function RatingApp.UpdateReduxAppDetail: ', error);
    }
  }

  render() {
    const { Data, reasons, hasAccount, screen } = this.state;
    // Closing the card takes the same way out as passing does.
    if (screen === 'DIALOG') return <ThankYouCard onClose={this.onHide} />;
    return (
      <RatingForm
        data={Data}
        reasons={reasons.filter(({ IdReaction }) => IdReaction === Data.IdReaction)}
        hasAccount={hasAccount}
        onChange={this.change}
        onStar={this.onStarRatingPress}
        onReaction={this.onPressLike_UnLike}
        onReason={this.onPressReactionAnswer}
        onVote={this.onPressVote}
        onPass={this.onPressPass}
      />
    );
  }
}
