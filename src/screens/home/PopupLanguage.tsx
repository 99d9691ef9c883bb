import { Check } from 'lucide-react';
import { Component } from 'react';
import { AppGlobals, ArrayLanguage, type ConnectedProps, connectHost, leaveRegistry, setLanguage, UIStrings } from '@/core';
import { addBackHandler, keyValue, removeBackHandler } from '@/platform';
import { ApiService } from '@/services';
import styles from './PopupLanguage.module.css';

const connector = connectHost(({ language }) => ({ language: language.languageCode }));

interface State {
  isShow: boolean;
  isLeaving: boolean;
}

/** A sheet with the display languages. A choice shows at once and leaves the sheet open. */
class PopupLanguageSheet extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { isShow: false, isLeaving: false };

  override componentDidMount() {
    AppGlobals.Ref.PopupLanguage = this;
  }

  override componentWillUnmount() {
    removeBackHandler(this.hide);
    leaveRegistry('PopupLanguage', this);
  }

  show = (): void => {
    addBackHandler(this.hide);
    this.setState({ isShow: true, isLeaving: false });
  };

  /** The sheet slides away first. */
  hide = (): boolean => {
    removeBackHandler(this.hide);
    this.setState({ isLeaving: true });
    return true;
  };

  changeLanguage = ({ code }: (typeof ArrayLanguage)[number]): void => {
    setLanguage(code);
    keyValue.set('LanguageCode', String(code));
    // The server writes its push messages in the language that came with the token.
    const token = keyValue.get('TokenNotification');
    if (token) void ApiService.updateTokenNotification(token);
  };

  override render() {
    const { isShow, isLeaving } = this.state;
    const { language } = this.props;
    if (!isShow) return null;
    return (
      <div className={styles.layer} data-leaving={isLeaving || undefined}>
        <button type="button" className={styles.dim} aria-label={UIStrings.Close[language]} onClick={this.hide} />
        <div
          className={styles.sheet}
          role="dialog"
          aria-modal="true"
          aria-label={UIStrings.Language[language]}
          onAnimationEnd={() => isLeaving && this.setState({ isShow: false, isLeaving: false })}
        >
          {ArrayLanguage.map((entry) => (
            <button
              key={entry.ISO_Code}
              type="button"
              aria-pressed={entry.code === language}
              onClick={() => this.changeLanguage(entry)}
            >
              <img src={entry.url} alt="" />
              <span>{UIStrings[entry.ISO_Code][language]}</span>
              {entry.code === language && <Check className={styles.tick} />}
            </button>
          ))}
        </div>
      </div>
    );
  }
}

export const PopupLanguage = connector(PopupLanguageSheet);
