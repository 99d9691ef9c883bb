import { memo, useEffect, useState } from 'react';
import { type LmsComment, type LmsPost, useHost, whileBusy } from '@/core';
import { device, keyValue, useBackHandler, useSettling } from '@/platform';
import { ApiService, briefly, helper, inTurn } from '@/services';
import { ListEntry, RichText } from '@/widgets';
import { Avatar } from '../Avatar';
import { Files } from '../attachments';
import { PostComment } from '../comments/PostComment';
import { ReactionButton } from '../reactions/ReactionButton';
import { ReactionCounter } from '../reactions/ReactionCounter';
import { LessonBlock } from './LessonBlock';
import styles from './Post.module.css';

/** First who writes what, then what belongs to it, then what the class says. */
export const postParts = 3;

interface Props {
  post: LmsPost;
  /** How many of its parts are drawn. */
  parts: number;
  /** Reads the post again, after a change of it has reached the server. Ends with nothing where that fails. */
  onChange(post: LmsPost['Id']): Promise<LmsPost | null>;
}

/** Line breaks inside a text are the teacher's; those beside a paragraph, a list or a row only lay out its source. */
const besideBlocks = /\s*(<\/?(?:blockquote|br|div|h\d|hr|li|ol|p|table|tbody|td|tfoot|th|thead|tr|ul)\b[^>]*>)\s*/gi;

/** Where the picker of reactions is open. */
type Picking = { comment?: LmsComment['Id'] } | null;

/** An older reaction must not reach the server after a newer one. */
const sendInTurn = inTurn((send: () => Promise<void>) => send());

/** A post of the class's teacher, with what the class says to it. */
export const Post = memo(function Post({ post, parts, onChange }: Props) {
  const teacher = useHost((state) => state.lmsApp.classInfo?.NameTeacher);
  const [picking, setPicking] = useState<Picking>(null);
  useSettling(picking);
  const closePicker = () => {
    setPicking(null);
    return true;
  };
  useBackHandler(closePicker, { isOn: picking !== null });
  const { Id, Content, ContentHTML, PostSchedules, PostFiles, ReactionsPost } = post;
  const refresh = () => onChange(Id);

  useEffect(() => {
    if (!picking) return;
    // The second half of a double tap goes to no part of the screen.
    const leave = ({ target }: Event) => {
      if (target instanceof Element && target.closest('main, [role="menu"]')?.matches('main')) setPicking(null);
    };
    window.addEventListener('click', leave, true);
    return () => window.removeEventListener('click', leave, true);
  }, [picking]);

  const react = (IdReaction: number, isTakenBack: boolean, comment?: LmsComment) => {
    setPicking(null);
    const AccountId = keyValue.get('IdAccount');
    if (!AccountId) return;
    const Deleted = isTakenBack ? -1 : undefined;
    const wish = { AccountId, IdPost: Id, IdReaction, IdPostComment: comment?.Id, Deleted } as const;
    const sent = sendInTurn(async () => {
      const answer = await ApiService.lmsAppApi.getUpdateReaction(wish);
      if (answer?.code !== 1 || !(await refresh())) return;
      // Open faces are of a choice before this one: the same face would now take it back.
      setPicking(null);
    });
    void whileBusy(() => briefly(sent));
  };

  return (
    <article className={styles.post}>
      <header>
        <Avatar name={teacher} />
        <div>
          <b>{teacher}</b>
          <time>{helper.FormateDateType(post.Modified_Date || post.Created_Date)}</time>
        </div>
      </header>
      {Content ? (
        <p className={styles.text}>{Content}</p>
      ) : (
        ContentHTML && <RichText isPage className={styles.page} html={ContentHTML.replace(besideBlocks, '$1')} />
      )}
      {parts > 1 && (
        <>
          {PostSchedules && PostSchedules.length > 0 && (
            <div className={styles.lessons} data-tablet={device.isTablet || undefined}>
              {PostSchedules.map((lesson, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: lessons have no ids
                <ListEntry key={place} item={lesson} draw={() => <LessonBlock lesson={lesson} />} />
              ))}
            </div>
          )}
          {PostFiles && PostFiles.length > 0 && <Files files={PostFiles} />}
        </>
      )}
      {parts > 2 && (
        <>
          <div className={styles.reactions}>
            <ReactionButton
              reactions={ReactionsPost}
              isOpen={picking !== null && picking.comment === undefined}
              onOpen={() => setPicking({})}
              onReact={react}
            />
            <ReactionCounter reactions={ReactionsPost} />
          </div>
          <hr />
          <PostComment
            post={post}
            picking={picking?.comment ?? null}
            onPick={(comment) => setPicking({ comment })}
            onReact={react}
            refresh={refresh}
          />
        </>
      )}
    </article>
  );
});
