import { Component, type ComponentType } from 'react';
import { type ConnectedProps, connectHost, hostActions, hostStore, type LmsPost, tellUser } from '@/core';
import { ApiService, Runs, requireNetwork } from '@/services';
import { CoursePage } from '../CoursePage';
import { requireConnection } from '../connection';
import { LostTab } from '../LostTab';
import { PagedList } from '../PagedList';
import { readClass } from '../readClass';
import { Post, postParts } from './Post';

const connector = connectHost(({ lmsApp }) => ({ posts: lmsApp.newsFeedInfo }));

let openFeed: NewsFeedTab | null = null;

/** Also for what was sent before the class was left and opened again: the feed that is open now has to know of it. */
const refreshPost = async (id: LmsPost['Id']): Promise<LmsPost | null> => (await openFeed?.refreshPost(id)) ?? null;

/** The posts of a class. All of them come at once, so that searching and scrolling need no network. */
class NewsFeedTab extends Component<ConnectedProps<typeof connector>, { isLost: boolean }> {
  /** The last load has ended without posts. */
  override state = { isLost: false };
  private readonly DataPost = new PagedList<LmsPost>(
    ({ ContentSearch }, key) => !key || Boolean(ContentSearch?.toLowerCase().includes(key)),
  );
  private readonly runs = new Runs();

  override componentDidMount(): void {
    openFeed = this;
    void this.getPostCourse();
  }

  override componentWillUnmount(): void {
    openFeed = null;
    this.runs.drop();
  }

  private readonly show = (): void => {
    hostActions.updateLmsAppNewsFeed(this.DataPost.shown());
  };

  /**
   * Loads every post. With `isRefresh` the class is read again as well. Who already has posts and gives that up reads on; before
   * that Back leaves the class.
   */
  private async getPostCourse(isRefresh = false): Promise<void> {
    const [isOld, rest] = this.runs.cover({ passesBack: !this.props.posts });
    await this.load(isRefresh, isOld).finally(rest);
    if (!isOld()) this.setState({ isLost: !hostStore.getState().lmsApp.newsFeedInfo });
  }

  private async load(isRefresh: boolean, isOld: () => boolean): Promise<void> {
    const isReady = isRefresh ? await requireNetwork(isOld, 'Warning', 'Warning_Offline') : await requireConnection(isOld);
    if (!isReady) return;
    if (!isRefresh && this.DataPost.key) {
      // A search was cleared: who doesn't wait for the new posts reads on in all that are there.
      this.DataPost.restart();
      this.show();
    }
    if (isRefresh) await readClass(hostStore.getState().lmsApp.classInfo?.IdCourseTheme, isOld);
    const { classInfo } = hostStore.getState().lmsApp;
    const answer = classInfo && (await ApiService.lmsAppApi.getPostCourse(classInfo.IdAccountTeacher, classInfo.IdCourseTheme));
    if (isOld()) return;
    if (answer?.code === 1) {
      this.DataPost.restart();
      this.DataPost.all = answer.data ?? [];
      this.show();
    } else if (this.DataPost.all.length > 0) tellUser('ErrorInProcessing');
    // A feed that a message has begun anew still shows the posts of the one before, which it could neither search nor restore.
    else hostActions.updateLmsAppNewsFeed(null);
  }

  private readonly handleSearch = (text: string): void => {
    if (!text.trim()) return void this.getPostCourse();
    this.DataPost.restart(ApiService.convertVietnameseToEnglish(text));
    this.show();
  };

  private readonly retrieveMore = (): boolean => {
    const hasMore = this.DataPost.grow();
    if (hasMore) this.show();
    return hasMore;
  };

  /** Reads one post again. Its new record also stays when the list is searched or goes on. */
  async refreshPost(id: LmsPost['Id']): Promise<LmsPost | null> {
    const { classInfo } = hostStore.getState().lmsApp;
    if (!classInfo) return null;
    const answer = await ApiService.lmsAppApi.getInfoPost(id, classInfo.IdAccountTeacher, classInfo.IdCourseTheme);
    if (answer?.code !== 1) return null;
    const renew = (post: LmsPost) => (post.Id === id ? { ...post, ...answer.data } : post);
    this.DataPost.all = this.DataPost.all.map(renew);
    const { newsFeedInfo } = hostStore.getState().lmsApp;
    if (newsFeedInfo) hostActions.updateLmsAppNewsFeed(newsFeedInfo.map(renew));
    return answer.data;
  }

  private readonly draw = (post: LmsPost, parts: number) => <Post post={post} parts={parts} onChange={refreshPost} />;

  override render() {
    const { posts } = this.props;
    if (!posts && this.state.isLost) return <LostTab onTryAgain={() => void this.getPostCourse()} />;
    return (
      <CoursePage
        entries={posts}
        draw={this.draw}
        parts={postParts}
        onRefresh={() => void this.getPostCourse(true)}
        onSearch={this.handleSearch}
        onEnd={this.retrieveMore}
        isSearch={this.DataPost.key !== ''}
      />
    );
  }
}

export const NewsFeed: ComponentType = connector(NewsFeedTab);
