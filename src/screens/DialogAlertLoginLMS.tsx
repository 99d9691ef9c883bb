/*
 * Shows a popup with the phone number that a class expects, together with the class and its
 * teacher. On mounting, the component puts itself into `AppGlobals.Ref`, through which other code
 * can call `show` with a course. That fills the state and draws the popup; closing it, by the
 * popup itself or by the button, empties the state again, and then nothing is drawn.
 */
import { Component } from 'react';
import { AppGlobals, leaveRegistry, UIStrings } from '@/core';
import { LmsImages } from '@/img';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './DialogAlertLoginLMS.module.css';

interface Course {
  /** The number that the class expects. */
  Phone: string;
  NameCourse: string;
  NameTeacher: string;
}

/**
 * Both fields change together: a course while the popup shows, null while it doesn't.
 */
interface State {
  isShow: boolean;
  data: Course | null;
}

/** Tells with which phone number to sign in for a class. The page of an app shows it too, without the code of the online course. */
export class DialogAlertLoginLMS extends Component<object, State> {
  override state: State = { isShow: false, data: null };

  override componentDidMount() {
    AppGlobals.Ref.DialogAlertLoginLMS = this;
  }

  override componentWillUnmount() {
    leaveRegistry('DialogAlertLoginLMS', this);
  }

  /**
   * A second call while the popup is open replaces the course shown.
   */
  show = (data: Course): void => this.setState({ isShow: true, data });

  /**
   * An arrow function keeps `this`, so it can be handed over bare as `onClose` and `onPress`.
   */
  hide = (): void => this.setState({ isShow: false, data: null });

  override render() {
    const { isShow, data } = this.state;
    if (!isShow || !data) return null;
    // Read at each render, since a class component can't call the hook `useLanguage`.
    const language = AppGlobals.Language;
    // The label is also the React key of its row, so the two labels have to differ in every
    // language.
    const facts = [
      { picture: LmsImages.class, label: UIStrings.ClassName[language], value: data.NameCourse },
      { picture: LmsImages.teacherIcon, label: UIStrings.TeacherName[language], value: data.NameTeacher },
    ];
    return (
      <Popup className={styles.card} aria-label={UIStrings.Alert[language]} onClose={this.hide}>
        <h2>{UIStrings.Alert[language]}</h2>
        <p>
          {UIStrings.PlsLoginWithPhoneNumber[language]} <b>{data.Phone}</b>
          <br />
          {UIStrings.to_join_the_class[language]}
        </p>
        <dl>
          {facts.map(({ picture, label, value }) => (
            <div key={label}>
              <img {...picture} alt="" />
              <dt>{label}</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
        <ScaleButton className={styles.close} onPress={this.hide}>
          {UIStrings.Close[language]}
        </ScaleButton>
      </Popup>
    );
  }
}
