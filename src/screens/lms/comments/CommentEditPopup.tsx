/*
 * Opens a sheet in which the text of a comment is changed and sent. One instance registers itself
 * while mounted, and a comment's row calls its `show` with the comment, its post and a way to read
 * the post again. Each showing gets its own number, which serves as the key of the editor and
 * tells `hide` which showing wants to close.
 */
import { Component, useState } from 'react';
import { AppGlobals, type LmsComment, type LmsPost, leaveRegistry, UIStrings, useLanguage } from '@/core';
import { cursorToEnd, ScaleButton } from '@/widgets';
import { Avatar } from '../Avatar';
import { CourseSheet, useLateClose } from '../CourseSheet';
import styles from './CommentEditPopup.module.css';
import { useComment } from './useComment';

declare module '@/core/Ref' {
  interface ScreenRegistry {
    lms_PopupComment?: CommentEditPopup | null;
  }
}

interface Edited {
  comment: LmsComment;
  post: LmsPost;
  /** Reads the post again. */
  refresh(): Promise<LmsPost | null>;
}

interface State {
  edited: Edited | null;
  /** Counts the showings: each begins anew. */
  showing: number;
}

/** Changes the text of one of the user's own comments. */
export class CommentEditPopup extends Component<object, State> {
  override state: State = { edited: null, showing: 0 };

  override componentDidMount(): void {
    AppGlobals.Ref.lms_PopupComment = this;
  }

  override componentWillUnmount(): void {
    leaveRegistry('lms_PopupComment', this);
  }

  /**
   * The number only grows, also for the same comment, so the editor is mounted anew and takes its
   * text from the comment again.
   */
  show = (edited: Edited): void => this.setState(({ showing }) => ({ edited, showing: showing + 1 }));

  /** An answer may come when another comment is edited by then. */
  private readonly hide = (closed: number): void =>
    this.setState(({ edited, showing }) => ({ edited: showing === closed ? null : edited }));

  /**
   * The number is bound into `onClose`. If showing 1 is cancelled while its text is on the way and
   * showing 2 has opened, the late answer calls `hide(1)`, and the second stays.
   */
  override render() {
    const { edited, showing } = this.state;
    return edited && <CommentEditor key={showing} {...edited} onClose={() => this.hide(showing)} />;
  }
}

function CommentEditor({ comment, post, refresh, onClose }: Edited & { onClose(): void }) {
  const language = useLanguage();
  // Read from the comment once, at mounting. A comment without content starts empty.
  const [text, setText] = useState(comment.Content ?? '');
  const { isBusy, send } = useComment(post, refresh);
  const close = useLateClose(onClose);
  // The sheet closes only when `send` reports success; after a failure it stays, with the text as
  // typed.
  const submit = async () => {
    if (await send(text, comment)) onClose();
  };
  const label = `${UIStrings.lms_write_a_comment[language]}...`;
  return (
    <CourseSheet title={UIStrings.Edit[language]} height={0.9} onClose={close}>
      <div className={styles.text}>
        <Avatar name={comment.UserComment?.Name} />
        <textarea
          autoFocus
          ref={cursorToEnd}
          value={text}
          placeholder={label}
          aria-label={label}
          onChange={({ target }) => setText(target.value)}
        />
      </div>
      <div className={styles.buttons}>
        <ScaleButton disabled={isBusy} onPress={() => void submit()}>
          {UIStrings.Update[language]}
        </ScaleButton>
        <ScaleButton onPress={close}>{UIStrings.Cancel[language]}</ScaleButton>
      </div>
    </CourseSheet>
  );
}
