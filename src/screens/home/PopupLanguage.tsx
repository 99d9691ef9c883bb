/*
 * Draws a sheet with one button for each entry of ArrayLanguage and switches the display language
 * when one is pressed. While mounted, the sheet stands in AppGlobals.Ref, so other code opens it
 * by calling show there. Whether it is open is its own state, but the language comes in from the
 * host store as a prop, and that prop decides the pressed button, the tick and the texts.
 */
import { Check } from 'lucide-react';
import { Component } from 'react';
import { AppGlobals, ArrayLanguage, type ConnectedProps, connectHost, leaveRegistry, setLanguage, UIStrings } from '@/core';
import { keyValue, Popup } from '@/platform';
import { ApiService } from '@/services';
import styles from './PopupLanguage.module.css';

const connector = connectHost(({ language }) => ({ language: language.languageCode }));

/** A sheet with the display languages. A choice shows at once and leaves the sheet open. */
class PopupLanguageSheet extends Component<ConnectedProps<typeof connector>, { isShow: boolean }> {
  override state = { isShow: false };

  override componentDidMount() {
    AppGlobals.Ref.PopupLanguage = this;
  }

  override componentWillUnmount() {
    leaveRegistry('PopupLanguage', this);
  }

  /**
   * An arrow field keeps its `this`, so hide can go to onClose as a bare function.
   */
  show = (): void => this.setState({ isShow: true });

  hide = (): void => this.setState({ isShow: false });

  changeLanguage = ({ code }: (typeof ArrayLanguage)[number]): void => {
    setLanguage(code);
    keyValue.set('LanguageCode', String(code));
    // The server writes its push messages in the language that came with the token.
    const token = keyValue.get('TokenNotification');
    // Without a stored token there is no registration to renew. The request is not awaited, so a
    // slow server does not hold up the choice.
    if (token) void ApiService.updateTokenNotification(token);
  };

  override render() {
    const { language } = this.props;
    return (
      <Popup
        kind="sheet"
        closable="beside"
        isShown={this.state.isShow}
        onClose={this.hide}
        ground={styles.ground}
        className={styles.sheet}
        aria-label={UIStrings.Language[language]}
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
      </Popup>
    );
  }
}

export const PopupLanguage = connector(PopupLanguageSheet);
