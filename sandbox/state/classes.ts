import { type HomeworkNotice, homeworkNotices } from '../data/classes.ts';
import { type PostComment, posts, type Reaction } from '../data/posts.ts';

/** What the members of a class have written under its posts. They all see the same. */
export interface PostTalk {
  reactions: Reaction[];
  comments: PostComment[];
}

export const classes = {
  talk: (): Record<number, PostTalk> =>
    Object.fromEntries(posts.map(({ id, reactions = [], comments = [] }) => [id, structuredClone({ reactions, comments })])),
  /** New or urgent homework that nobody has opened since. */
  homeworkNotices: (): HomeworkNotice[] => structuredClone(homeworkNotices),
};
