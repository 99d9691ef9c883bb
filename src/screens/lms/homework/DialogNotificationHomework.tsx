/*
 * Shows a popup for one homework that was just given or is being recalled. While mounted, the
 * component stands in AppGlobals.Ref, so that code outside the React tree can call show. The
 * assignment in its state alone decides whether Notice is drawn, and closing sets it back to null.
 * Notice chooses the sentence itself and leaves badge, lesson and times to the pieces it shares
 * with the homework list.
 */
import { Component } from 'react';
import { AppGlobals, type DataAssign, leaveRegistry, UIStrings, useLanguage } from '@/core';
import { LmsImages } from '@/img';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './DialogNotificationHomework.module.css';
import { HomeworkLesson, HomeworkTimes, isNewAssignment, NoticeBadge } from './HomeworkFacts';

interface State {
  /**
   * Null while nothing is shown. There is no queue: a second assignment takes the place of the one
   * on the screen.
   */
  assignment: DataAssign | null;
}

/** Tells of a homework that arrives while its class is open. */
export class DialogNotificationHomework extends Component<object, State> {
  override state: State = { assignment: null };

  override componentDidMount(): void {
    AppGlobals.Ref.DialogNotificationHomework = this;
  }

  override componentWillUnmount(): void {
    leaveRegistry('DialogNotificationHomework', this);
  }

  show = (assignment: DataAssign): void => this.setState({ assignment });

  /**
   * An arrow field keeps its `this` when it is handed on as onClose to the popup and the button.
   */
  hide = (): void => this.setState({ assignment: null });

  override render() {
    const { assignment } = this.state;
    return assignment && <Notice assignment={assignment} onClose={this.hide} />;
  }
}

function Notice({ assignment, onClose }: { assignment: DataAssign; onClose(): void }) {
  const language = useLanguage();
  // The badge asks the same function, so picture and sentence agree.
  const sentence = isNewAssignment(assignment) ? UIStrings.hasAssignToYou : UIStrings.hasRemindToYou;
  return (
    <Popup className={styles.card} aria-label={UIStrings.Alert[language]} onClose={onClose}>
      <header>
        <NoticeBadge notice={assignment} className={styles.badge} />
        <div>
          <h2>{UIStrings.Alert[language].toUpperCase()}</h2>
          <p>{sentence[language]}</p>
        </div>
      </header>
      <div className={styles.band}>
        <span>
          <img {...LmsImages.class} alt="" />
          {assignment.Course?.Name}
        </span>
        <span>
          <img {...LmsImages.teacherIcon} alt="" />
          {assignment.Teacher?.Name}
        </span>
      </div>
      <HomeworkLesson homework={assignment} />
      <div className={styles.times}>
        <HomeworkTimes homework={assignment} />
      </div>
      <ScaleButton className={styles.close} onPress={onClose}>
        {UIStrings.Close[language]}
      </ScaleButton>
    </Popup>
  );
}
