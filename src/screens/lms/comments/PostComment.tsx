/*
 * Lists the comments of a post below a form for a new one. The text being typed lives in a draft
 * store under a key made from the post, not in the component, so it is still there when the form
 * is mounted again. Reactions and the open picker belong to the parent and pass through as
 * callbacks, while editing goes to the registered popup. Sending, for which the form shows its
 * busy sign, is done by `useComment`.
 */
import { Ellipsis, LoaderCircle, SendHorizontal } from 'lucide-react';
import { type CSSProperties, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { AppGlobals, type LmsComment, type LmsPost, UIStrings, useHost, useLanguage } from '@/core';
import { keyboard, keyValue, smooth } from '@/platform';
import { helper } from '@/services';
import { ListEntry, ScaleButton } from '@/widgets';
import { Avatar } from '../Avatar';
import { ReactionButton } from '../reactions/ReactionButton';
import { ReactionCounter } from '../reactions/ReactionCounter';
import { words } from '../words';
import { changeDraft, draftUnder, readDraft, useDraft } from './drafts';
import styles from './PostComment.module.css';
import { useComment } from './useComment';

interface Props {
  post: LmsPost;
  /** The comment whose picker is open. */
  picking: LmsComment['Id'] | null;
  onPick(comment: LmsComment['Id']): void;
  onReact(kind: number, isTakenBack: boolean, comment: LmsComment): void;
  /** Reads the post again. */
  refresh(): Promise<LmsPost | null>;
}

const step = 2;

/** What the class says to a post, two comments at a time, and a field for the pupil's own. */
export function PostComment({ post, picking, onPick, onReact, refresh }: Props) {
  const language = useLanguage();
  // Grows by two with each press. Of 5 comments it shows 2, then 4, then all, as a count of 6 cuts
  // nothing off and the button disappears.
  const [count, setCount] = useState(step);
  const comments = post.PostComments ?? [];
  return (
    <div className={styles.comments} style={{ '--comments': Math.min(comments.length, count) } as CSSProperties}>
      <NewComment post={post} refresh={refresh} />
      {comments.slice(0, count).map((comment) => (
        <ListEntry
          key={comment.Id}
          item={comment}
          draw={() => (
            <CommentRow
              comment={comment}
              isPicking={picking === comment.Id}
              onPick={() => onPick(comment.Id)}
              onReact={(kind, isTakenBack) => onReact(kind, isTakenBack, comment)}
              onEdit={() => AppGlobals.Ref.lms_PopupComment?.show({ comment, post, refresh })}
            />
          )}
        />
      ))}
      {comments.length > count && (
        <ScaleButton className={styles.more} onPress={() => setCount(count + step)}>
          {UIStrings.ReadMore[language]}
        </ScaleButton>
      )}
    </div>
  );
}

function NewComment({ post, refresh }: Pick<Props, 'post' | 'refresh'>) {
  const language = useLanguage();
  const pupil = useHost((state) => state.lmsApp.classInfo?.Student?.Name);
  // Everything below reads and writes the draft by this key, so two posts never share a text.
  const draft = draftUnder(post);
  const { text } = useDraft(draft);
  // Turns true with the first tap and stays so. Until then a button stands in for the field and
  // shows the draft, or the label when there is none.
  const [hasField, setField] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const field = useRef<HTMLInputElement>(null);
  const { isBusy, send } = useComment(post, refresh);
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  // Runs on focus and again whenever the keyboard's height changes, because the field can be
  // covered only once the keyboard is up. Without focus nothing moves, so the forms of other posts
  // stay still.
  useEffect(() => {
    if (isFocused && covered > 0) field.current?.scrollIntoView({ block: 'start', behavior: smooth() });
  }, [isFocused, covered]);

  // Whoever empties the field writes another comment.
  const write = (next: string) => changeDraft(draft, next === '' ? { text: next, lost: null } : { text: next });
  // `text` is what this drawing held and doesn't change during the wait, so the draft is read
  // afresh afterwards. If "Hi" was sent and the field now holds "Hi all", it is left alone; only
  // an unchanged text is cleared. A failed sending clears nothing.
  const submit = async () => {
    if (text === '' || text === ' ') return;
    // What was typed on meanwhile is the next comment.
    if ((await send(text)) && readDraft(draft).text === text) write('');
  };
  const label = `${UIStrings.lms_write_a_comment[language]}...`;
  return (
    <form
      className={styles.new}
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault();
        // Takes the focus away so that the keyboard can go; the draft is untouched by it.
        field.current?.blur();
        void submit();
      }}
    >
      <Avatar name={pupil} />
      {/* Whenever a field is added, browsers look through all of the page: with one under each post that held up the finger. */}
      {hasField ? (
        <input
          ref={field}
          autoFocus
          value={text}
          placeholder={label}
          aria-label={label}
          enterKeyHint="send"
          autoComplete="off"
          onChange={({ target }) => write(target.value)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      ) : (
        <button type="button" data-draft={text !== '' || undefined} onClick={() => setField(true)}>
          {text || label}
        </button>
      )}
      {/* A disabled button would lose the focus. */}
      <button type="submit" aria-disabled={isBusy} aria-label={words.send[language]}>
        {isBusy ? <LoaderCircle className={styles.busy} /> : <SendHorizontal />}
      </button>
    </form>
  );
}

/**
 * The callbacks are already bound to this comment by the list, so the row never has to name it.
 */
interface RowProps {
  comment: LmsComment;
  isPicking: boolean;
  onPick(): void;
  onReact(kind: number, isTakenBack: boolean): void;
  onEdit(): void;
}

/**
 * Draws one comment with its reactions. The button for editing appears only if the author's
 * account equals the one stored on the device, compared strictly. A comment without an author is
 * signed "Unknown" and can't be edited.
 */
function CommentRow({ comment, isPicking, onPick, onReact, onEdit }: RowProps) {
  const language = useLanguage();
  const { UserComment: author, ReactionsComment: reactions } = comment;
  return (
    <article className={styles.row}>
      <Avatar name={author?.Name} />
      <div>
        <div className={styles.bubble}>
          <b>{author?.Name ?? 'Unknown'}</b>
          <p>{comment.Content}</p>
          {author && author.AccountId === keyValue.get('IdAccount') && (
            <ScaleButton className={styles.edit} aria-label={UIStrings.Edit[language]} onPress={onEdit}>
              <Ellipsis />
            </ScaleButton>
          )}
        </div>
        <div className={styles.foot}>
          <ReactionButton isExact reactions={reactions} isOpen={isPicking} onOpen={onPick} onReact={onReact} />
          <ReactionCounter isCompact reactions={reactions} />
          <time>{helper.FormateDateType(comment.Created_Date)}</time>
        </div>
      </div>
    </article>
  );
}
